import { StyleSheet } from 'react-native';

import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { brandPortalProductUrl } from '@/config/addresses';
import type { Product } from '@/models/records';
import { push } from '@/routing/navigate';
import { logAnalytics, mixpanel } from '@/services/analytics';
import { fonts, radii, textStyles } from '@/theme';
import { parseTexts } from '@/utils/parseTexts';

interface BrandProductTileProps {
  product: Product;
  sellerId: number;
}

/** One of the products on its brand's page. */
export function BrandProductTile({ product, sellerId }: BrandProductTileProps) {
  const { id, name, images } = product;
  const image = parseTexts(images)?.[0];
  const open = () => {
    logAnalytics('vm_portal_product_click', { productId: id, sellerId });
    mixpanel.track('product_card_press', { id, product_name: name });
    push('Product', { productId: id });
  };
  return (
    <Touchable onPress={open} style={styles.tile}>
      <Picture
        fit="contain"
        source={image && brandPortalProductUrl + image}
        style={styles.picture}
      />
      <Text numberOfLines={2} style={styles.name}>
        {name}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tile: { width: '48%', gap: 8 },
  picture: {
    justifyContent: 'flex-end', // a lower picture stands on its name
    width: '100%',
    aspectRatio: 1 / 1.3,
    borderRadius: radii.card,
  },
  name: { ...textStyles.text, fontFamily: fonts.lato.bold },
});
