/*
 * Shows the recipe's pictures, in a pager if there are several, with a play button on top when
 * there is a video. Slide draws one page and FullscreenVideo runs the player in an overlay. The
 * player's state is a small stage machine whose two timed stages separate showing the overlay from
 * running the video.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Picture } from '@/components/controls/Picture';
import { FocusOverlay } from '@/components/overlay/FocusOverlay';
import { PageCounter } from '@/components/paging/PageCounter';
import { Pager } from '@/components/paging/Pager';
import { PlayButton } from '@/components/video/PlayButton';
import { VideoPlayer } from '@/components/video/VideoPlayer';
import { colors } from '@/theme';
import { namedTransformation } from '@/utils/namedTransformation';

interface RecipeMediaProps {
  photos: readonly string[];
  video: string | null;
  videoThumbnail: string | null;
}

/** The recipe's pictures to swipe through, the cover of its video first. */
export function RecipeMedia({ photos, video, videoThumbnail }: RecipeMediaProps) {
  // A cover and three photos make four pages. An empty or null cover adds none, and the photos are
  // used as they are.
  const slides = videoThumbnail ? [videoThumbnail, ...photos] : photos;
  // Undefined when there are no pictures at all; Slide then draws an empty Picture.
  const [first] = slides;
  // Slightly taller than wide: a window 400 wide gives 440.
  const height = useWindowDimensions().width * 1.1;
  return (
    <View style={{ height }}>
      {slides.length > 1 ? (
        <Pager
          height={height}
          pages={slides}
          renderPage={(slide, index) => (
            <Slide count={slides.length} index={index} picture={slide} />
          )}
        />
      ) : (
        <Slide count={slides.length} index={0} picture={first} />
      )}
      {video ? <FullscreenVideo source={video} /> : null}
    </View>
  );
}

interface SlideProps {
  picture: string | undefined;
  index: number;
  /**
   * The number of all slides, for the page counter.
   */
  count: number;
}

function Slide({ picture, index, count }: SlideProps) {
  if (!picture) return <Picture source={null} style={styles.slide} />;
  // On the first page the large picture lies over the small one. Its background is transparent, so
  // the small one shows through until the large one has loaded.
  return (
    <View style={styles.slide}>
      {/* The small picture is cached, if the user comes from a list. */}
      {index === 0 && (
        <Picture
          placeholder={null}
          priority="high"
          source={namedTransformation(picture, 'n_image_list_thumbnail').uri}
          style={StyleSheet.absoluteFill}
        />
      )}
      <Picture
        priority={index === 0 ? 'high' : 'normal'}
        source={namedTransformation(picture, 'n_feed_display_image').uri}
        style={styles.picture}
      />
      <PageCounter count={count} isAtBottom page={index + 1} />
    </View>
  );
}

/**
 * A press on play goes from idle through opening to playing, and pausing goes through closing back
 * to idle. The overlay is visible in every stage but idle, and the video runs in playing alone.
 */
type Stage = 'idle' | 'opening' | 'playing' | 'closing';
const PAUSE = 500; // ms between opening the window and starting the video, and the same for closing

/** The play button over the pictures. It opens the video in full screen. */
function FullscreenVideo({ source }: { source: string }) {
  const [stage, setStage] = useState<Stage>('idle');
  useEffect(() => {
    // Idle and playing last until the user acts, so they need no timer.
    if (stage !== 'opening' && stage !== 'closing') return undefined;
    const next = stage === 'opening' ? 'playing' : 'idle';
    const timer = setTimeout(() => setStage(next), PAUSE);
    // Leaving a stage early cancels its timer. Without this, closing the overlay while it opens
    // would still switch to playing up to 500 ms later.
    return () => clearTimeout(timer);
  }, [stage]);
  // Goes straight to idle without the closing pause.
  const close = () => setStage('idle');
  return (
    <>
      {stage !== 'playing' && (
        <View style={styles.play}>
          <PlayButton onPress={() => setStage('opening')} />
        </View>
      )}
      <FocusOverlay
        backdropStyle={styles.black}
        fullScreen
        onClose={close}
        onRequestClose={close}
        showOverlay={stage !== 'idle'}>
        <VideoPlayer
          isFullscreen
          onBack={close}
          onPause={() => setStage('closing')}
          onPlay={() => setStage('opening')}
          paused={stage !== 'playing'}
          repeat
          source={source}
          style={styles.film}
        />
      </FocusOverlay>
    </>
  );
}

const styles = StyleSheet.create({
  slide: { flex: 1, backgroundColor: colors.gray_16 },
  picture: { ...StyleSheet.absoluteFill, backgroundColor: colors.transparent },
  play: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  black: { backgroundColor: colors.black },
  film: { flex: 1 },
});
