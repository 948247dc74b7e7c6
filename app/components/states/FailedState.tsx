import { useTranslation } from '@/i18n';

import { UnhappyState } from './UnhappyState';

/** What couldn't be fetched though there is a connection. */
export function FailedState({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation();
  return (
    <UnhappyState
      buttonText={t('general:GENERAL_OFFLINE_RETRY')}
      onButtonPress={onRetry}
      text={t('general:GENERAL_API_ERROR')}
    />
  );
}
