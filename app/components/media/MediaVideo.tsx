import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Picture } from '@/components/controls/Picture';
import { PlayButton } from '@/components/video/PlayButton';
import { VideoPlayer } from '@/components/video/VideoPlayer';
import { localStorageKeys } from '@/config/storageKeys';
import { useLivestreamIncrementViews } from '@/hooks/api/livestreams';
import { FEED_EVENTS, useBusEvent } from '@/services/eventBus';
import { colors } from '@/theme';
import { getLocalStorage } from '@/utils/storage';

const startEvents = {
  recipe: FEED_EVENTS.PLAY_RECIPE_VIDEO,
  review: FEED_EVENTS.PLAY_REVIEW_VIDEO,
  livestream: FEED_EVENTS.PLAY_LIVESTREAM_VIDEO,
} as const;

interface MediaVideoProps {
  id: number;
  kind: keyof typeof startEvents;
  source: string;
  cover: string | null | undefined;
  /** The video pauses while another page of the post is visible. */
  isInView: boolean;
}

/** A post's video. The feed starts it when the post becomes visible, and stops it afterwards. */
export function MediaVideo({ id, kind, source, cover, isInView }: MediaVideoProps) {
  const [isPlaying, setPlaying] = useState(false);
  // A player takes much memory, and most videos of a long feed are never played.
  const [hasPlayer, setHasPlayer] = useState(false);
  if (isPlaying && !hasPlayer) setHasPlayer(true);

  const { onIncrementViews } = useLivestreamIncrementViews();
  useBusEvent(`${startEvents[kind]}${id}`, (isStart) => {
    // Read when it matters: nothing on the page shows this setting.
    const startsAlone = getLocalStorage(localStorageKeys.settingsAutoPlay, 'boolean') ?? true;
    if (isStart && !startsAlone) return;
    if (isStart && kind === 'livestream') onIncrementViews(id);
    setPlaying(isStart);
  });

  return (
    <View style={styles.page}>
      {/* Below the player until its first frame has loaded, above it while it is paused. */}
      {cover ? (
        <Picture
          placeholder={null}
          source={cover}
          style={[styles.cover, { zIndex: isPlaying ? 0 : 1 }]}
        />
      ) : null}
      {hasPlayer && (
        <VideoPlayer
          disableBack
          hasCover
          onEnd={() => setPlaying(false)}
          onPause={() => setPlaying(false)}
          onPlay={() => setPlaying(true)}
          paused={!isPlaying || !isInView}
          repeat
          source={source}
          style={StyleSheet.absoluteFill}
        />
      )}
      {!isPlaying && (
        <View style={styles.play}>
          <PlayButton onPress={() => setPlaying(true)} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.gray_16 },
  cover: StyleSheet.absoluteFill,
  play: {
    ...StyleSheet.absoluteFill,
    zIndex: 2,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
});
