/*
 * Shows a product through `PictureTile`, whole instead of cropped, with its seller below if there
 * is one. A tap is reported to both analytics services before the product's page is pushed.
 */
import { brandPortalProductUrl, brandPortalSellerUrl } from '@/config/addresses';
import type { Product } from '@/models/records';
import { push } from '@/routing/navigate';
import { logAnalytics, mixpanel } from '@/services/analytics';
import { rowTileWidth } from '@/theme';
import { parseTexts } from '@/utils/parseTexts';
import { windowWidth } from '@/utils/windowSize';

import { Byline, PictureTile, TileName } from './PictureTile';

interface ProductCardProps {
  product: Product;
  width?: number;
}

/** The space of a name of one line and of the brand, for placeholders. */
export const productTexts = { height: 52, paddingTop: 11 };

/**
 * Worked out once, when the module loads, for callers that give no width.
 */
const rowWidth = rowTileWidth(windowWidth * 0.45);

/** A brand's product; a tap opens its page. */
export function ProductCard({ product, width = rowWidth }: ProductCardProps) {
  const { id, name, images, seller } = product;
  // Only the first picture is used. If there is none, this stays undefined and no address is built
  // from it.
  const image = parseTexts(images)?.[0];
  const open = () => {
    logAnalytics('vm_feed_product_linkout', { id });
    mixpanel.track('product_detail', { id });
    push('Product', { productId: id });
  };
  // The height follows the width that was given: 200 wide makes the picture 226 high.
  return (
    <PictureTile
      height={width * 1.13}
      isWhole
      onPress={open}
      picture={image && brandPortalProductUrl + image}
      width={width}>
      <TileName lines={2}>{name}</TileName>
      {seller && (
        <Byline
          name={seller.name}
          picture={brandPortalSellerUrl + seller.brand_portal_logo_image}
        />
      )}
    </PictureTile>
  );
}
