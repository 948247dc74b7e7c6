/*
 * Plays a picked video in a loop, filling its page, with a play button over it while it is paused.
 * Whether it plays is local state that starts as false. Taps toggle it, and losing focus resets
 * it.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { useBlurEffect } from '@/hooks/useBlurEffect';
import { useTranslation } from '@/i18n';
import { Video } from '@/platform/Video';
import { colors, radii } from '@/theme';

interface VideoViewProps {
  uri: string;
  isFocused: boolean; // its page is the one in view
}

/** A picked video on a page of its own; a tap plays it, the next one stops it. */
export function VideoView({ uri, isFocused }: VideoViewProps) {
  const { t } = useTranslation();
  const [isPlaying, setPlaying] = useState(false);
  // Turning to another page stops the video during the same render, so two pages don't play at
  // once. It stays stopped when its page comes back, until the next tap.
  if (isPlaying && !isFocused) setPlaying(false);
  // Covers the case in which isFocused doesn't change, because the page is still the current one.
  useBlurEffect(() => setPlaying(false));
  return (
    <Pressable
      aria-label={t(isPlaying ? 'general:GENERAL_PAUSE' : 'general:GENERAL_PLAY')}
      onPress={() => setPlaying(!isPlaying)}
      role="button"
      style={styles.page}>
      <Video paused={!isPlaying} repeat source={uri} style={StyleSheet.absoluteFill} />
      {!isPlaying && (
        <View style={styles.play}>
          <Icon set="material" name="play-arrow" color={colors.white} size={40} />
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  play: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 64,
    height: 64,
    borderRadius: radii.round,
    backgroundColor: colors.red_1,
  },
});
