/*
 * Lists products in a dark bottom sheet and opens the chosen one after the sheet has closed. A
 * press stores the action through `choose`, which also asks the parent to close; the sheet's
 * `onGone` then runs it. Closing in another way stores nothing, so `onGone` has nothing to open.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { CloseButton } from '@/components/controls/CloseButton';
import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { BottomSheet } from '@/components/overlay/BottomSheet';
import { useRunAfterClose } from '@/components/overlay/useRunAfterClose';
import { useTranslation } from '@/i18n';
import type { ProductLink } from '@/models/records';
import { colors, fonts, radii, styling, textStyles } from '@/theme';

import { openProduct, promotionImage } from './openProduct';

interface ProductListOverlayProps {
  value: readonly ProductLink[];
  /**
   * Hide the list with this and keep the component mounted until the sheet is gone: the chosen
   * action is in its state and would be lost with it.
   */
  isVisible: boolean;
  onClose: () => void;
  onRequestView: (product: ProductLink) => void; // for analytics
}

/** The products of a recipe or a livestream; a tap opens the shop's page. */
export function ProductListOverlay({
  value,
  isVisible,
  onClose,
  onRequestView,
}: ProductListOverlayProps) {
  const { t } = useTranslation();
  // Only one action is stored. If two products are pressed before the sheet is gone, the later one
  // replaces the earlier.
  const { choose, onGone } = useRunAfterClose(onClose);
  return (
    <BottomSheet
      isDark
      isVisible={isVisible}
      onClose={onClose}
      onGone={onGone}
      onRequestClose={onClose}>
      <View style={styles.header}>
        <Text role="heading" style={styles.title}>
          {t('livestream:LIVE_SHOP_PRODUCT')} <Text style={styles.count}>({value.length})</Text>
        </Text>
        <CloseButton color={colors.white} edge="right" onPress={onClose} />
      </View>
      <ScrollView bounces={false}>
        {value.map((product, index) => (
          <Touchable
            key={index}
            onPress={() => {
              // This doesn't open the product yet, it only stores the action and starts closing.
              // So `onRequestView` below still runs before the shop's page opens, as it does in
              // `LivestreamProductCard`.
              choose(() => openProduct(product));
              onRequestView(product);
            }}
            role="link"
            style={styles.product}>
            <Picture source={product.image || promotionImage} style={styles.picture} />
            <View style={styles.lines}>
              <Text numberOfLines={2} style={styles.name}>
                {product.name}
              </Text>
              <Text numberOfLines={1} style={styles.link}>
                {product.link}
              </Text>
            </View>
          </Touchable>
        ))}
      </ScrollView>
    </BottomSheet>
  );
}

/**
 * `lines` takes the width beside the picture, which makes long names wrap and long links end in an
 * ellipsis instead of running out of the row.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: styling.margin,
    paddingVertical: 8,
  },
  title: { ...textStyles.title, color: colors.white },
  count: { ...textStyles.text, color: colors.gray_18 },
  product: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: styling.gap,
    marginHorizontal: styling.margin,
    paddingVertical: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.gray_20,
  },
  picture: { width: 65, height: 65, borderRadius: radii.card },
  lines: { flex: 1, gap: 4 },
  name: { ...textStyles.text, color: colors.white, fontFamily: fonts.lato.bold },
  link: { ...textStyles.small, color: colors.gray_18 },
});
