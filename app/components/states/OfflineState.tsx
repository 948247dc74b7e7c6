import { useNetInfo } from '@/hooks/useNetInfo';
import { useTranslation } from '@/i18n';

import { UnhappyState } from './UnhappyState';

/** Shown while there is no connection. Queries that wait for one continue by themselves. */
export function OfflineState({ showImage = true }: { showImage?: boolean }) {
  const { t } = useTranslation();
  const { isLoading, refresh } = useNetInfo();
  return (
    <UnhappyState
      buttonText={t('general:GENERAL_OFFLINE_RETRY')}
      isLoading={isLoading}
      message={t('general:GENERAL_OFFLINE_TEXT')}
      onButtonPress={() => void refresh()}
      showImage={showImage}
      text={t('general:GENERAL_OFFLINE')}
    />
  );
}
