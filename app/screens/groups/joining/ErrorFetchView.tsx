/*
 * Shows a general error message with a retry button, and leaves the loading itself to the handler
 * it is given.
 */
import { UnhappyState } from '@/components/states/UnhappyState';
import { useTranslation } from '@/i18n';

/** Shown if groups or requests couldn't be loaded. */
export function ErrorFetchView({ onPressPrimary }: { onPressPrimary: () => void }) {
  const { t } = useTranslation();
  return (
    <UnhappyState
      buttonText="Retry"
      message={t('general:GENERAL_API_ERROR')}
      onButtonPress={onPressPrimary}
      text="Whoops!"
    />
  );
}
