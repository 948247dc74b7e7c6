import { View } from 'react-native';

import { LivestreamCard } from '@/components/livestreams/LivestreamCard';
import { useTranslation } from '@/i18n';
import type { Livestream } from '@/models/records';

import { Carousel } from './carousels/Carousel';

/** Who cooks live right now. */
export function LiveStreamList({ data }: { data: Livestream[] }) {
  const { t } = useTranslation();
  return (
    <Carousel
      records={data}
      renderTile={(stream, index) => (
        <View testID={`ls_card_container_${index}`}>
          <LivestreamCard stream={stream} testID={`ls_card_${index}_${stream.id}`} />
        </View>
      )}
      title={t('livestream:LIVE_STREAM')}
    />
  );
}
