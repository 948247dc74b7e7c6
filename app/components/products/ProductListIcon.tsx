/*
 * Puts a count badge on the corner of a bag button and leaves it to the parent what a press does.
 * The badge is for the eye only: the button's label already contains the number, so the badge is
 * hidden from screen readers, which would otherwise read it twice.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { IconButton } from '@/components/controls/IconButton';
import { Text } from '@/components/controls/Text';
import { useTranslation } from '@/i18n';
import { colors, fonts, hexAlpha, radii, textStyles } from '@/theme';

interface ProductListIconProps {
  length: number;
  onPress: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * The start of both test IDs: `ls_product_bag` gives `ls_product_bag_btn` and
   * `ls_product_bag_counter`.
   */
  testName?: string;
}

/** A bag on a picture, with the number of products in it. */
export function ProductListIcon({
  length,
  onPress,
  containerStyle,
  testName = 'product_list',
}: ProductListIconProps) {
  const { t } = useTranslation();
  return (
    <View style={containerStyle}>
      <IconButton
        color={colors.white}
        disc={colors.black + hexAlpha[60]}
        icon={{ set: 'material', name: 'shopping-bag' }}
        label={`${t('livestream:LIVE_SHOP_PRODUCT')} (${length})`}
        onPress={onPress}
        testID={`${testName}_btn`}
      />
      <Text aria-hidden style={styles.count} testID={`${testName}_counter`}>
        {length}
      </Text>
    </View>
  );
}

/**
 * With 18 as both the least width and the line height, a single digit sits in a circle and longer
 * numbers stretch it sideways. The badge overlaps the button, so it lets touches through to it.
 */
const styles = StyleSheet.create({
  count: {
    ...textStyles.small,
    position: 'absolute',
    top: -2,
    right: -2,
    minWidth: 18,
    paddingHorizontal: 4,
    borderRadius: radii.round,
    overflow: 'hidden',
    backgroundColor: colors.red_21,
    color: colors.white,
    fontFamily: fonts.lato.bold,
    lineHeight: 18,
    textAlign: 'center',
    pointerEvents: 'none',
  },
});
