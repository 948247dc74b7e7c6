import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Picture } from '@/components/controls/Picture';
import { colors, radii } from '@/theme';

interface FramedPictureProps {
  source: string | null | undefined;
  style: StyleProp<ViewStyle>; // the size of the frame
}

/** A whole picture, whatever its shape, in the middle of a pale card. */
export const FramedPicture = ({ source, style }: FramedPictureProps) => (
  <View style={[styles.frame, style]}>
    <Picture fit="contain" source={source} style={styles.picture} />
  </View>
);

const styles = StyleSheet.create({
  frame: { borderRadius: radii.card, backgroundColor: colors.white_7 },
  picture: { ...StyleSheet.absoluteFill, margin: 8, borderRadius: radii.card },
});
