import { useRef } from 'react';
import { StyleSheet, View, type FlatList, type ViewToken } from 'react-native';

import { Button } from '@/components/controls/Button';
import { PagedList } from '@/components/states/PagedList';
import { PostPlaceholders } from '@/components/states/Placeholders';
import { renewCarousels } from '@/hooks/api/carousels';
import { resetFeed, useFeedNewCreation, useFeedPostsQuery } from '@/hooks/api/feed';
import { useLivestreamFetch } from '@/hooks/api/livestreams';
import { useScrollRest } from '@/hooks/useScrollRest';
import { useReturnToApp } from '@/hooks/useReturnToApp';
import { useTranslation } from '@/i18n';
import type { FeedRow as Row } from '@/models/records';
import { logAnalytics } from '@/services/analytics';
import { colors, radii } from '@/theme';

import { emitVideo } from './emitVideo';
import { FeedRow } from './FeedRow';
import { LiveStreamList } from './LiveStreamList';

const LIVE = 2; // their status
const seen = { viewAreaCoveragePercentThreshold: 95 };

/** The endless list of what people share, with a carousel before every fourth row. */
export function Posts() {
  const { t } = useTranslation();
  const feed = useFeedPostsQuery();
  const live = useLivestreamFetch(LIVE);
  const [hasNew, setHasNew] = useFeedNewCreation(feed.data[0]?.id);
  const list = useRef<FlatList<Row>>(null);
  const onScroll = useScrollRest(() => logAnalytics('vm_scroll_feed'));
  const refresh = () => {
    setHasNew(false);
    void resetFeed();
    renewCarousels();
    void live.refetch();
    list.current?.scrollToOffset({ offset: 0 });
  };
  useReturnToApp(refresh);
  const playing = useRef<Row>(undefined);
  const playFirst = ({ viewableItems: [first] }: { viewableItems: ViewToken<Row>[] }) => {
    const last = playing.current;
    if (first) {
      emitVideo(first.item, true);
      playing.current = first.item;
    }
    if (last && last.id !== first?.item.id) emitVideo(last, false);
  };
  return (
    <View style={styles.page}>
      <PagedList
        ListHeaderComponent={live.data.length > 0 ? <LiveStreamList data={live.data} /> : null}
        empty={{ text: t('general:GENERAL_API_ERROR') }}
        initialNumToRender={2} // each fills a screen
        list={feed}
        loading={<PostPlaceholders />}
        maxToRenderPerBatch={1} // small steps, so that a slow phone drops no frame over them
        onRefresh={refresh}
        onScroll={onScroll}
        onViewableItemsChanged={playFirst}
        ref={list}
        refreshing={false}
        renderItem={({ item, index }) => <FeedRow row={item} rowNumber={index + 1} />}
        style={styles.list}
        testID="feed"
        viewabilityConfig={seen}
        windowSize={5}
      />
      {hasNew && (
        <Button onPress={refresh} style={styles.news} title={t('feed:FEED_NEW_CREATIONS')} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { backgroundColor: colors.white }, // browsers scroll what has a ground without painting it anew
  news: { position: 'absolute', top: 45, alignSelf: 'center', borderRadius: radii.round },
});
