import type { ImageRequireSource } from 'react-native';

import type { ProductLink } from '@/models/records';
import { mixpanel } from '@/services/analytics';
import { inappOpenUrl } from '@/utils/inappOpenUrl';

/** For a product without a picture of its own. */
export const promotionImage = require('@/assets/images/promotion-image.png') as ImageRequireSource;

export function openProduct({ link }: ProductLink) {
  mixpanel.track('click_product');
  // Some keyboards begin an address with a capital letter, which phones don't take for one.
  inappOpenUrl(link.replace('Http', 'http'));
}
