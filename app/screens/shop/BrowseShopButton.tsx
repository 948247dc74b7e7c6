/*
 * Draws a button with a gradient ground, an icon and a fixed English label, and leaves to the
 * caller what a press does. The Touchable sets the width, and the gradient inside it gives the
 * shape.
 */
import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { IMAGES } from '@/config/images';
import { colors, fonts, radii, textStyles } from '@/theme';
import { redGradientSettings } from '@/theme/redGradient';

/** The way to the recipes that grocers have a cart for. */
export const BrowseShopButton = ({ onPress }: { onPress: () => void }) => (
  <Touchable onPress={onPress} style={styles.touch}>
    <LinearGradient {...redGradientSettings} style={styles.button}>
      <Image contentFit="contain" source={IMAGES.ICONS.SHOP} style={styles.icon} />
      <Text style={styles.title}>Browse Shop</Text>
    </LinearGradient>
  </Touchable>
);

/**
 * Half as wide as the parent but at least 160: a parent of 400 gives 200, one of 300 gives 160 and
 * not 150. The radius belongs to button because the gradient paints the ground.
 */
const styles = StyleSheet.create({
  touch: { width: '50%', minWidth: 160 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    height: 48,
    borderRadius: radii.round,
  },
  icon: { width: 22, height: 22 },
  title: { ...textStyles.reading, fontFamily: fonts.lato.bold, color: colors.white },
});
