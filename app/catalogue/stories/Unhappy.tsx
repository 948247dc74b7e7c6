/*
 * Gathers the screens for things going wrong: no connection, a failed list, an empty list and the
 * dark variant. Only the offline example is live, as it follows the real connection and can check
 * it again; the others get fixed props and sample texts.
 */
import { View } from 'react-native';

import { ListState } from '@/components/states/ListState';
import { UnhappyState } from '@/components/states/UnhappyState';
import { useNetInfo } from '@/hooks/useNetInfo';
import { useTranslation } from '@/i18n';
import { colors } from '@/theme';

import { Example } from '../Example';
import { useSamples } from '../useSamples';

export function Unhappy() {
  const { t } = useTranslation();
  // Any falsy `isConnected` is titled "not connected". The retry button starts `refresh` and drops
  // its promise with `void`, while `isLoading` shows the progress.
  const { isConnected, isLoading, refresh } = useNetInfo();
  const { title, text } = useSamples();
  return (
    <>
      <Example title={`Offline (now ${isConnected ? 'connected' : 'not connected'})`}>
        <UnhappyState
          buttonText={t('general:GENERAL_OFFLINE_RETRY')}
          isLoading={isLoading}
          message={t('general:GENERAL_OFFLINE_TEXT')}
          onButtonPress={() => void refresh()}
          text={t('general:GENERAL_OFFLINE')}
        />
      </Example>
      <Example title="A list that failed to load">
        <ListState empty={{ text }} list={{ state: 'failed', refetch: () => {} }} />
      </Example>
      <Example title="Empty list, without a picture">
        <UnhappyState message={text} showImage={false} text={title} />
      </Example>
      <Example title="On a dark page">
        <View style={{ backgroundColor: colors.black_3 }}>
          <UnhappyState isDark message={text} text={title} />
        </View>
      </Example>
    </>
  );
}
