import { UnhappyState } from '@/components/states/UnhappyState';
import { useTranslation } from '@/i18n';

/** What groups and requests show that couldn't be fetched. */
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
