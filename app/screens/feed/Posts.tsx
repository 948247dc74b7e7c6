import { useRef, useState } from 'react';
import { StyleSheet, View, type ViewToken } from 'react-native';

import { Button } from '@/components/controls/Button';
import { FirstRender } from '@/components/feed/FirstRender';
import { ErrorBoundary } from '@/components/states/ErrorBoundary';
import { PagedList } from '@/components/states/PagedList';
import { PostPlaceholders } from '@/components/states/Placeholders';
import { refreshCarousels } from '@/hooks/api/carousels';
import { restartFeed, useFeedNewCreation, useFeedPostsQuery } from '@/hooks/api/feed';
import { useLivestreamFetch } from '@/hooks/api/livestreams';
import { useForegroundEffect } from '@/hooks/useForegroundEffect';
import { useScrollEnd } from '@/hooks/useScrollEnd';
import { useTranslation } from '@/i18n';
import type { FeedRow as Row } from '@/models/records';
import { contentStyle, heldPlace, screensKept } from '@/platform/longList';
import { push } from '@/routing/navigate';
import { logAnalytics } from '@/services/analytics';
import { FEED_EVENTS, useBusEvent } from '@/services/eventBus';
import { colors, radii } from '@/theme';
import { LivestreamStatus } from '@/utils/livestreamStatus';

import { emitVideo } from './emitVideo';
import { FeedRow } from './FeedRow';
import { LiveStreamList } from './LiveStreamList';

const TOP = 50; // points
// Rows that are scrolled past quickly don't count.
const seen = { viewAreaCoveragePercentThreshold: 95, minimumViewTime: 500 };

/** The endless list of what people share, with a carousel before every fourth row. */
export function Posts() {
  const { t } = useTranslation();
  const feed = useFeedPostsQuery();
  const live = useLivestreamFetch(LivestreamStatus.live);
  const onScroll = useScrollEnd(() => logAnalytics('vm_scroll_feed'));
  const [isAtTop, setAtTop] = useState(true);
  const [visit, setVisit] = useState(1); // each visit begins at the top
  // New posts only show at the top. Further down they would move what the user reads.
  const newest = feed.data[0]?.id ?? 0;
  const [firstShown, setFirstShown] = useState(newest);
  const data = feed.data.filter(({ id }) => id <= firstShown);
  // Without any left the page would be blank: so many are new, or the grey shapes were scrolled.
  if ((isAtTop || data.length === 0) && firstShown !== newest) setFirstShown(newest);
  const [hasNew, forgetNew] = useFeedNewCreation(firstShown);
  const goToTop = () => {
    if (isAtTop) return;
    setAtTop(true);
    setVisit(visit + 1);
  };
  const refresh = () => {
    forgetNew();
    void restartFeed();
    refreshCarousels();
    void live.refetch();
    goToTop();
  };
  useForegroundEffect(refresh);
  useBusEvent(FEED_EVENTS.SHOW_NEWEST, goToTop); // the user's own new post is about to come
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
      <FirstRender>
        <PagedList
          ListHeaderComponent={
            <ErrorBoundary record={live.data}>
              <LiveStreamList data={live.data} />
            </ErrorBoundary>
          }
          contentContainerStyle={contentStyle}
          empty={{
            text: t('recipe:NOTHING_WRITTEN'),
            showImage: false, // the retry button would be below the screen
            buttonText: t('tab:TAB_COOKING_STORY_TITLE'),
            onButtonPress: () => push('Submission Form'),
          }}
          initialNumToRender={1} // one row fills the screen
          key={visit}
          list={{ ...feed, data }}
          loading={<PostPlaceholders />}
          maintainVisibleContentPosition={isAtTop ? null : heldPlace}
          maxToRenderPerBatch={2} // small batches, so that a slow phone drops no frames
          onRefresh={refresh}
          onScroll={({ nativeEvent }) => {
            // A list that is covered by another page has no height, and a browser reports it as
            // scrolled to the top.
            if (nativeEvent.layoutMeasurement.height > 0) {
              setAtTop(nativeEvent.contentOffset.y < TOP);
            }
            onScroll();
          }}
          onViewableItemsChanged={playFirst}
          refreshing={false}
          renderItem={({ item, index }) => <FeedRow row={item} rowNumber={index + 1} />}
          style={styles.list}
          testID="feed"
          viewabilityConfig={seen}
          windowSize={screensKept}
        />
      </FirstRender>
      {hasNew && (
        <Button onPress={refresh} style={styles.news} title={t('feed:FEED_NEW_CREATIONS')} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  // Browsers scroll a list with a background without painting it again.
  list: { backgroundColor: colors.white },
  news: { position: 'absolute', top: 45, alignSelf: 'center', borderRadius: radii.round },
});
