import { useOneAtATime } from '@/hooks/useOneAtATime';
import { useTranslation } from '@/i18n';

import { UnhappyState } from './UnhappyState';

/** What couldn't be fetched though there is a connection. */
export function FailedState({ onRetry }: { onRetry: () => unknown }) {
  const { t } = useTranslation();
  const { isRunning, run } = useOneAtATime();
  return (
    <UnhappyState
      buttonText={t('general:GENERAL_OFFLINE_RETRY')}
      isLoading={isRunning}
      onButtonPress={() => void run(async () => onRetry())}
      text={t('general:GENERAL_API_ERROR')}
    />
  );
}
