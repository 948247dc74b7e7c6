import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/controls/Text';
import { IMAGES } from '@/config/images';
import { colors, fonts } from '@/theme';
import { windowWidth } from '@/utils/windowSize';

/** Marks a recipe whose ingredients can be bought, in the colour of the shop that sells them. */
export function ShoppableBanner({ color }: { color: string }) {
  return (
    <View style={[styles.strip, { backgroundColor: color }]}>
      <Image source={IMAGES.ICONS.SHOP} style={styles.icon} tintColor={colors.white} />
      <Text adjustsFontSizeToFit numberOfLines={1} style={styles.label}>
        Shoppable Recipe
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 5,
    maxWidth: '100%',
    paddingHorizontal: 6,
    paddingVertical: 4,
    borderRadius: 5,
  },
  icon: { width: 14, height: 14 },
  label: {
    flexShrink: 1,
    color: colors.white,
    fontFamily: fonts.lato.bold,
    fontSize: Math.min(12, windowWidth * 0.032), // browsers don't shrink it to fit
    textTransform: 'uppercase',
  },
});
