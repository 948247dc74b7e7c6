import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { LivestreamGrid } from '@/components/livestreams/LivestreamGrid';
import { OfflineState } from '@/components/states/OfflineState';
import { useLivestreamSearch } from '@/hooks/api/livestreams';
import { useNetInfo } from '@/hooks/useNetInfo';
import { usePageReady } from '@/hooks/usePageReady';
import { useTranslation } from '@/i18n';
import { mixpanel } from '@/services/analytics';
import { colors } from '@/theme';

/** Who is live, who will be, and what there is to watch again. */
export function LivestreamList() {
  const { isConnected } = useNetInfo();
  const isReady = usePageReady();
  useEffect(() => {
    mixpanel.track('experiences_live_page');
  }, []);
  if (!isConnected) return <OfflineState />;
  return <View style={styles.page}>{isReady && <AllStreams />}</View>;
}

function AllStreams() {
  const { t } = useTranslation();
  return (
    <LivestreamGrid
      empty={{ text: t('livestream:NO_LIVE_STREAM') }}
      list={useLivestreamSearch()}
      testIDOf={({ id, status }, index) => `ls_card_${index}_${status}_${id}`}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white } });
