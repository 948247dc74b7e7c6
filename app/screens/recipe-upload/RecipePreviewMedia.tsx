/*
 * Shows the video, if there is one, and then the photos as pages of a pager. Each page keeps its
 * own state: the film whether it plays, the photo whether it is open in full. Nothing is reported
 * back to the caller.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { IconButton } from '@/components/controls/IconButton';
import { Picture } from '@/components/controls/Picture';
import { OverlayImageContainer } from '@/components/overlay/OverlayImageContainer';
import { PageCounter } from '@/components/paging/PageCounter';
import { Pager } from '@/components/paging/Pager';
import { PlayButton } from '@/components/video/PlayButton';
import { VideoPlayer } from '@/components/video/VideoPlayer';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { useTranslation } from '@/i18n';
import { colors } from '@/theme';

interface RecipePreviewMediaProps {
  photos: readonly string[];
  video: string | undefined;
  cover: string | null;
}

/** The recipe's video and photos, to swipe through. */
export function RecipePreviewMedia({ photos, video, cover }: RecipePreviewMediaProps) {
  // A little taller than wide: a window 400 wide gives 440.
  const height = useWindowDimensions().width * 1.1;
  // Pages are plain strings, and the one equal to the video's address is drawn as the film.
  // Without a video no page can match, so all are photos.
  const pages = video ? [video, ...photos] : photos;
  return (
    <Pager
      height={height}
      pages={pages}
      renderPage={(page, index) => (
        <>
          {page === video ? <Film cover={cover} source={page} /> : <Photo source={page} />}
          {photos.length > 1 && <PageCounter count={pages.length} page={index + 1} />}
        </>
      )}
    />
  );
}

function Film({ source, cover }: { source: string; cover: string | null }) {
  // Drives the player through paused and is also set by the player's own events, so the cover
  // comes back when playback pauses by other means than this state.
  const [isPlaying, setPlaying] = useState(false);
  // The player is mounted from the start and lies beneath the cover, which is taken away while it
  // plays. Without a cover picture the play button lies directly on the player.
  return (
    <View style={styles.page}>
      <VideoPlayer
        disableBack
        disableFullscreen
        hasCover
        onPause={() => setPlaying(false)}
        onPlay={() => setPlaying(true)}
        paused={!isPlaying}
        repeat
        source={source}
        style={StyleSheet.absoluteFill}
      />
      {!isPlaying && (
        <View style={styles.cover}>
          {cover && <Picture source={cover} style={StyleSheet.absoluteFill} />}
          <PlayButton onPress={() => setPlaying(true)} />
        </View>
      )}
    </View>
  );
}

function Photo({ source }: { source: string }) {
  const { t } = useTranslation();
  // Kept per photo, so opening one in full leaves the others closed.
  const whole = useVisibilityToggle();
  return (
    <View style={styles.page}>
      <Picture source={source} style={StyleSheet.absoluteFill} />
      <IconButton
        color={colors.white}
        disc={colors.red_4}
        icon={{ set: 'material', name: 'fullscreen' }}
        label={t('general:GENERAL_FULL_SCREEN')}
        onPress={() => whole.onToggleVisibility(true)}
        style={styles.corner}
      />
      <OverlayImageContainer
        image={source}
        isVisible={whole.isVisible}
        onClose={whole.onToggleVisibility}
      />
    </View>
  );
}

/**
 * Both page kinds fill the height that the pager gives them, and the pictures in them are laid out
 * absolutely, so their own size doesn't affect the layout.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.gray_16 },
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  corner: { position: 'absolute', right: 10, bottom: 10 },
});
