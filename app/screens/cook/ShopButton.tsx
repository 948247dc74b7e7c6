/*
 * Draws a bordered box with a picture, a text and an arrow, which as a whole is one button. A
 * press is logged and then switches to the shop.
 */
import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { IMAGES } from '@/config/images';
import { useTranslation } from '@/i18n';
import { go } from '@/routing/navigate';
import { logAnalytics } from '@/services/analytics';
import { colors, fonts, radii, styling, textStyles } from '@/theme';

/** Leads on to the shop tab. */
export function ShopButton() {
  const { t } = useTranslation();
  // Uses `go`, where the category buttons of this tab use `push`.
  const open = () => {
    logAnalytics('vm_home_shop_press');
    go('shop');
  };
  return (
    <Touchable onPress={open} style={styles.box}>
      <Image source={IMAGES.ICONS.FLAME_CART} style={styles.cart} />
      <Text style={styles.text}>{t('cook:COOK_SHOP_INGREDIENTS')}</Text>
      <Icon color={colors.gray_2} name="arrow-forward" set="material" size={22} />
    </Touchable>
  );
}

/**
 * The text has `flex: 1`, so it takes the width left over by the picture and the arrow, and a long
 * translation wraps instead of pushing the arrow out of the box.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 28,
    marginHorizontal: styling.margin,
    padding: 12,
    borderWidth: 1,
    borderColor: colors.gray_7,
    borderRadius: radii.card,
  },
  cart: { width: 48, height: 48 },
  text: { ...textStyles.reading, flex: 1, fontFamily: fonts.lato.bold },
});
