/*
 * Decides where a recipe's cart opens: a press keeps the recipe in state as the open cart, hands
 * its address to openUrl or shows a failure. Closing and browsing on both clear that state.
 */
import { useState } from 'react';

import { HAS_OPENED_WEBVIEW } from '@/config/storageKeys';
import { openUrl } from '@/platform/openUrl';
import { go } from '@/routing/navigate';
import { logAnalytics } from '@/services/analytics';
import { showFailure } from '@/services/failures';
import { setAsyncStorage } from '@/utils/storage';
import { isWebAddress } from '@/utils/webAddress';

import { opensOutside, type ShoppableRecipe } from './sections';

/** The recipe whose cart is open, if any. */
export function useShopRecipes() {
  const [cart, setCart] = useState<ShoppableRecipe>();
  const onPressGrocery = (recipe: ShoppableRecipe) => {
    const url = recipe.grocery_url.trim();
    logAnalytics('vm_grocery_open_webview', { url });
    // The check comes first, so "javascript:alert(1)" reaches neither openUrl nor the cart,
    // whichever vendor it belongs to.
    if (!isWebAddress(url)) showFailure();
    else if (opensOutside(recipe.vendor)) openUrl(url).catch(() => showFailure());
    else setCart(recipe);
  };
  const onClose = () => {
    setCart(undefined);
    setAsyncStorage(HAS_OPENED_WEBVIEW, 'true').catch(() => {});
  };
  const onBrowseShop = () => {
    setCart(undefined);
    go('Shop Recipes');
  };
  return { cart, onPressGrocery, onClose, onBrowseShop };
}
