/*
 * Shows the livestreams it is given as a carousel of cards, putting the later ones off until after
 * the first render so that the feed appears sooner.
 */
import { View } from 'react-native';

import { AfterFirstRender } from '@/components/feed/FirstRender';
import { LivestreamCard } from '@/components/livestreams/LivestreamCard';
import { tileSize } from '@/components/livestreams/LivestreamTile';
import { useTranslation } from '@/i18n';
import type { Livestream } from '@/models/records';
import { rowTileWidth } from '@/theme';

import { Carousel } from './carousels/Carousel';

/**
 * Cards 0 and 1 are drawn at once, those from index 2 on through AfterFirstRender.
 */
const IN_SIGHT = 2; // whole cards
const width = rowTileWidth(tileSize.width);

/** Who cooks live right now. */
export function LiveStreamList({ data }: { data: Livestream[] }) {
  const { t } = useTranslation();
  return (
    <Carousel
      records={data}
      renderTile={(stream, index) => {
        const card = (
          <LivestreamCard stream={stream} testID={`ls_card_${index}_${stream.id}`} width={width} />
        );
        // The container is there from the start, even while its card is still put off.
        return (
          <View testID={`ls_card_container_${index}`}>
            {index < IN_SIGHT ? card : <AfterFirstRender>{card}</AfterFirstRender>}
          </View>
        );
      }}
      title={t('livestream:LIVE_STREAM')}
    />
  );
}
