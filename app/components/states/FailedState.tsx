/*
 * Turns a retry callback into an error message with a button, which shows as loading while
 * `useOneAtATime` reports a running retry.
 */
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { useTranslation } from '@/i18n';

import { UnhappyState } from './UnhappyState';

interface FailedStateProps {
  /**
   * May return a promise or nothing: the async wrapper below makes a promise of both.
   */
  onRetry: () => unknown;
  showImage?: boolean;
}

/** Shown if loading failed although there is a connection. */
export function FailedState({ onRetry, showImage = true }: FailedStateProps) {
  const { t } = useTranslation();
  const { isRunning, run } = useOneAtATime();
  return (
    <UnhappyState
      buttonText={t('general:GENERAL_OFFLINE_RETRY')}
      isLoading={isRunning}
      onButtonPress={() => void run(async () => onRetry())}
      showImage={showImage}
      text={t('general:GENERAL_API_ERROR')}
    />
  );
}
