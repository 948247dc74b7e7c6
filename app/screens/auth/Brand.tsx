/*
 * Draws a fixed logo and name side by side, for pages that put them in a header slot such as
 * `left` or `right` of `AuthPage`.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/controls/Text';
import { IMAGES } from '@/config/images';
import { textStyles } from '@/theme';

/** The app's logo and name in black. */
export function Brand() {
  return (
    <View style={styles.row}>
      <Image source={IMAGES.LOGO.VEMORA.LABEL_SQUARE} style={styles.logo} />
      <Text style={styles.name}>Vemora</Text>
    </View>
  );
}

/**
 * The name is a literal, not a translation, so it reads the same in each language.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  logo: { width: 32, height: 32 },
  name: textStyles.title,
});
