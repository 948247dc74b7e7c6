/*
 * Shows a video as a muted, paused picture and plays it in a separate fullscreen player after a
 * tap. The player reports its position to the card and gets it back as a prop, so the position
 * outlives closing for as long as the card is mounted. The picture keeps the first url it was
 * given, while the player uses the current one. An upload only changes the disc in the middle: a
 * tap opens the player then, too.
 */
import { useState, type ComponentProps } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { FullscreenVideoPlayer } from '@/components/video/FullscreenVideoPlayer';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { useTranslation } from '@/i18n';
import { Video } from '@/platform/Video';
import { colors, fonts, hexAlpha, radii, textStyles } from '@/theme';
import { secondToDuration } from '@/utils/numbers';

import { LONG_PRESS, mediaStyles } from './media';

interface VideoCardProps {
  url: string; // the uploaded video, or a local file
  isUploading: boolean;
  onLongPress: ComponentProps<typeof Touchable>['onLongPress'];
}

/** A video in a message: its first picture and its length. A tap plays it on the whole screen. */
export function VideoCard({ url, isUploading, onLongPress }: VideoCardProps) {
  const { t } = useTranslation();
  const { isVisible, onToggleVisibility } = useVisibilityToggle();
  // Never goes back to false: the player is first mounted by a tap, so a list of videos doesn't
  // create one for each card, and afterwards isVisible shows and hides it.
  const [wasOpen, setWasOpen] = useState(false);
  const [progress, setProgress] = useState(0); // seconds
  // 0 until the video is ready, so the label starts at zero length. It is passed on in
  // thousandths: 12.5 becomes 12500.
  const [length, setLength] = useState(0);
  // Keeps showing the local file's first frame after the upload.
  const [preview] = useState(url);
  return (
    <>
      <Touchable
        aria-label={t('general:GENERAL_PLAY')}
        delayLongPress={LONG_PRESS}
        onLongPress={onLongPress}
        onPress={() => {
          // Set together with the visibility, so the player is already visible when it is first
          // rendered.
          setWasOpen(true);
          onToggleVisibility(true);
        }}
        style={mediaStyles.box}>
        <Video
          fit="cover"
          muted
          onReady={setLength}
          paused
          source={preview}
          style={StyleSheet.absoluteFill}
        />
        <View style={mediaStyles.middle}>
          <View style={[mediaStyles.disc, isUploading && mediaStyles.dark]}>
            {isUploading ? (
              <ActivityIndicator color={colors.white} size={26} />
            ) : (
              <Icon set="material" name="play-arrow" color={colors.white} size={26} />
            )}
          </View>
        </View>
        <View style={styles.length}>
          <Icon set="material" name="videocam" color={colors.white} size={20} />
          <Text style={styles.time}>{secondToDuration(length * 1000)}</Text>
        </View>
      </Touchable>
      {wasOpen && (
        <FullscreenVideoPlayer
          isVisible={isVisible}
          onClose={onToggleVisibility}
          onProgress={setProgress}
          progress={progress}
          source={url}
        />
      )}
    </>
  );
}

/**
 * The label lies over the picture's lower left corner; its half-transparent black keeps the white
 * text legible on bright videos.
 */
const styles = StyleSheet.create({
  length: {
    position: 'absolute',
    left: 6,
    bottom: 6,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 6,
    borderRadius: radii.round,
    backgroundColor: colors.black + hexAlpha[45],
  },
  time: { ...textStyles.small, fontFamily: fonts.lato.bold, color: colors.white },
});
