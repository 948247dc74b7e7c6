import { View } from 'react-native';

import { AfterFirstSight } from '@/components/feed/FirstSight';
import { LivestreamCard } from '@/components/livestreams/LivestreamCard';
import { useTranslation } from '@/i18n';
import type { Livestream } from '@/models/records';

import { Carousel } from './carousels/Carousel';

const IN_SIGHT = 2; // whole cards

/** Who cooks live right now. */
export function LiveStreamList({ data }: { data: Livestream[] }) {
  const { t } = useTranslation();
  return (
    <Carousel
      records={data}
      renderTile={(stream, index) => {
        const card = <LivestreamCard stream={stream} testID={`ls_card_${index}_${stream.id}`} />;
        return (
          <View testID={`ls_card_container_${index}`}>
            {index < IN_SIGHT ? card : <AfterFirstSight>{card}</AfterFirstSight>}
          </View>
        );
      }}
      title={t('livestream:LIVE_STREAM')}
    />
  );
}
