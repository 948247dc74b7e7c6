import { LinearGradient } from 'expo-linear-gradient';
import { ActivityIndicator, StyleSheet } from 'react-native';

import { colors, hexAlpha, radii } from '@/theme';

/** The background of texts and icons on a video. The shade alone isn't enough on a white plate. */
export const GROUND = colors.black + hexAlpha[60];

const dark = colors.black + hexAlpha[50];
const clear = colors.black + hexAlpha[0];

/** Darkens the top and bottom of a video, where the texts and buttons are. */
export const StreamShade = ({ height = '30%' }: { height?: '30%' | '40%' | undefined }) => (
  <>
    <LinearGradient colors={[dark, clear]} style={[styles.band, styles.top, { height }]} />
    <LinearGradient colors={[clear, dark]} style={[styles.band, styles.bottom, { height }]} />
  </>
);

/** The spinner over a video that is loading. */
export const StreamLoader = () => (
  <ActivityIndicator color={colors.white} size="large" style={styles.loader} />
);

const styles = StyleSheet.create({
  band: { position: 'absolute', right: 0, left: 0, pointerEvents: 'none' },
  top: { top: 0 },
  bottom: { bottom: 0 },
  loader: { padding: 8, borderRadius: radii.round, backgroundColor: GROUND },
});
