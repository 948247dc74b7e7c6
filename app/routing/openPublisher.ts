import type { Publisher } from '@/models/records';
import { logAnalytics } from '@/services/analytics';
import { inappOpenUrl } from '@/utils/inappOpenUrl';

import { push } from './navigate';
import { openProfile } from './openProfile';

/** Shows who published a recipe: a user of the app, a featured cook, a brand, or a page elsewhere. */
export function onPressPublisher({
  publisher,
  recipeId,
}: {
  publisher: Publisher | null;
  recipeId: number;
}) {
  if (publisher?.user_id) {
    openProfile(publisher.user_id);
  } else if (publisher?.is_featured) {
    push('Featured Cook', { chefId: publisher.is_featured });
  } else if (publisher?.seller_id) {
    logAnalytics('vm_click_portal', { id: publisher.seller_id });
    push('BrandPortal', { sellerId: publisher.seller_id });
  } else if (publisher?.softlink) {
    logAnalytics('vm_recipe_open_publisher', {
      recipe_id: recipeId,
      publisher_id: publisher.id,
    });
    inappOpenUrl(publisher.softlink);
  }
}
