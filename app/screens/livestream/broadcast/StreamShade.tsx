import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

import { colors, hexAlpha } from '@/theme';

const dark = colors.black + hexAlpha[50];
const clear = colors.black + hexAlpha[0];

/** Keeps white texts at the top and bottom of a video readable, whatever it shows. */
export const StreamShade = ({ height = '30%' }: { height?: '30%' | '40%' | undefined }) => (
  <>
    <LinearGradient colors={[dark, clear]} style={[styles.band, styles.top, { height }]} />
    <LinearGradient colors={[clear, dark]} style={[styles.band, styles.bottom, { height }]} />
  </>
);

const styles = StyleSheet.create({
  band: { position: 'absolute', right: 0, left: 0, pointerEvents: 'none' },
  top: { top: 0 },
  bottom: { bottom: 0 },
});
