/*
 * Shows a product as a picture above its name; a press logs to both analytics services and then
 * opens the product's page. It is sized for the two-column list of BrandPortalContainer.
 */
import { StyleSheet } from 'react-native';

import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { FramedPicture } from '@/components/tiles/FramedPicture';
import { brandPortalProductUrl } from '@/config/addresses';
import type { Product } from '@/models/records';
import { push } from '@/routing/navigate';
import { logAnalytics, mixpanel } from '@/services/analytics';
import { fonts, textStyles } from '@/theme';
import { parseTexts } from '@/utils/parseTexts';

interface BrandProductTileProps {
  product: Product;
  /**
   * Goes into the analytics event and nowhere else.
   */
  sellerId: number;
}

/** One of the products on its brand's page. */
export function BrandProductTile({ product, sellerId }: BrandProductTileProps) {
  const { id, name, images } = product;
  // The images arrive as one value that parseTexts turns into a list, of which the first entry is
  // shown. If there is none, image is undefined and so is the source below, instead of a base
  // address without a file.
  const image = parseTexts(images)?.[0];
  const open = () => {
    logAnalytics('vm_portal_product_click', { productId: id, sellerId });
    mixpanel.track('product_card_press', { id, product_name: name });
    push('Product', { productId: id });
  };
  return (
    <Touchable onPress={open} style={styles.tile}>
      <FramedPicture source={image && brandPortalProductUrl + image} style={styles.picture} />
      <Text numberOfLines={2} style={styles.name}>
        {name}
      </Text>
    </Touchable>
  );
}

/**
 * The picture is higher than wide: a tile 100 wide gets a picture 130 high.
 */
const styles = StyleSheet.create({
  tile: { width: '48%', gap: 8 },
  picture: { aspectRatio: 1 / 1.3 },
  name: { ...textStyles.text, fontFamily: fonts.lato.bold },
});
