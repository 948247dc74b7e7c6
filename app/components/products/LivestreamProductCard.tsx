/*
 * Shows a product's picture and name in a bar that opens its link, with an optional button to
 * dismiss it. The press and the dismissal are siblings, not nested, so closing the card doesn't
 * open the product. What happens on removal is up to the parent, as the card keeps no state.
 */
import { StyleSheet, View } from 'react-native';

import { CloseButton } from '@/components/controls/CloseButton';
import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import type { ProductLink } from '@/models/records';
import { colors, fonts, hexAlpha, radii, styling, textStyles } from '@/theme';
import { windowWidth } from '@/utils/windowSize';

import { openProduct, promotionImage } from './openProduct';

interface LivestreamProductCardProps {
  product: ProductLink;
  /**
   * Only used to tell the cards apart in test IDs: 0 gives `ls_product_0_btn`.
   */
  index: number;
  onRequestView?: (product: ProductLink) => void; // for analytics
  onRemove?: () => void; // for viewers, who can dismiss it
  /**
   * Stops the product from opening; the close button isn't affected.
   */
  disabled?: boolean;
}

/** A product of a livestream, small enough to lie over the video. */
export function LivestreamProductCard({
  product,
  index,
  onRequestView,
  onRemove,
  disabled = false,
}: LivestreamProductCardProps) {
  const name = `ls_product_${index}`;
  return (
    <View style={styles.card}>
      <Touchable
        disabled={disabled}
        onPress={() => {
          // Reported before the link opens. `openProduct` tracks a click of its own, so this
          // callback doesn't have to count that as well.
          onRequestView?.(product);
          openProduct(product);
        }}
        role="link"
        style={styles.product}
        testID={`${name}_btn`}>
        <Picture source={product.image || promotionImage} style={styles.picture} />
        <Text numberOfLines={2} style={styles.name} testID={`${name}_title`}>
          {product.name}
        </Text>
      </Touchable>
      {onRemove && (
        <CloseButton
          color={colors.white}
          onPress={onRemove}
          size={18}
          testID={`${name}_close_btn`}
        />
      )}
    </View>
  );
}

/**
 * `flex: 1` gives the product the width that the close button leaves, and the name what the
 * picture leaves of that. For a window 400 wide, the card is 300 wide.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    width: windowWidth * 0.75,
    height: 60,
    borderRadius: radii.card,
    backgroundColor: colors.gray_3 + hexAlpha[80], // readable on a white plate, too
  },
  product: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: styling.gap,
    paddingHorizontal: 10,
  },
  picture: { width: 40, height: 40, borderRadius: 5 },
  name: { ...textStyles.text, flex: 1, color: colors.white, fontFamily: fonts.lato.bold },
});
