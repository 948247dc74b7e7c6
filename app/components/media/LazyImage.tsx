import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Picture } from '@/components/controls/Picture';
import { rememberPictureSize } from '@/hooks/usePictureSize';
import { FillingImage } from '@/platform/FillingImage';
import { colors } from '@/theme';

import { ProgressRing } from './ProgressRing';

interface LazyImageProps {
  /** Made by `namedTransformation`: the previews are steps added to it. */
  image: string;
  showsProgress?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode; // rendered over the picture
}

const TINY = 0; // a few kilobytes, very blurred
const SOFT = 1; // in full size, less blurred
const SHARP = 2; // the picture itself, fading in over the others
const ALONE = 3;

const PREVIEW_TIME = 100; // ms; if the picture loads within this time, the sharper preview isn't needed
const FADE_TIME = 300;

/** A large picture. While it loads, a blurred preview shows, then a sharper one. */
export function LazyImage({ image, showsProgress = false, style, children }: LazyImageProps) {
  const [stage, setStage] = useState(TINY);
  const [isMissing, setMissing] = useState(false);
  const reachAfter = (delay: number, next: number) =>
    setTimeout(() => setStage((current) => Math.max(current, next)), delay);
  return (
    <View style={[styles.frame, style]}>
      {stage < ALONE && !isMissing && (
        <FillingImage
          fit="cover"
          onError={() => setMissing(true)} // or browsers show an icon of their own
          onLoad={() => reachAfter(PREVIEW_TIME, SOFT)}
          priority="high"
          source={`${image},bl-50,w-100`}
        />
      )}
      {stage === SOFT && !isMissing && (
        <FillingImage fadeTime={100} fit="cover" source={`${image},bl-35`} />
      )}
      <Picture
        onLoad={({ width, height }) => {
          rememberPictureSize({ address: image, width, height });
          setStage(SHARP);
          reachAfter(FADE_TIME, ALONE);
        }}
        onMissing={() => setMissing(true)}
        source={image}
        style={styles.picture}
      />
      {children}
      {showsProgress && stage < SHARP && !isMissing && (
        <View style={styles.ring}>
          <ProgressRing percent={33 * (stage + 1)} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden', backgroundColor: colors.gray_16 },
  picture: { ...StyleSheet.absoluteFill, backgroundColor: colors.transparent },
  ring: { position: 'absolute', top: 10, left: 10 },
});
