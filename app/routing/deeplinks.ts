/** What a share link does when it opens the app. */
import { IS_FIRST_OPEN } from '@/config/storageKeys';
import { platformName } from '@/platform/platformName';
import type { AppOpening } from '@/platform/shareLinks';
import { logAnalytics, mixpanel } from '@/services/analytics';
import { getAsyncStorage, setAsyncStorage } from '@/utils/storage';

import { openTarget, pushAnyway } from './navigate';
import { linkPath, linkTarget } from './outsideTarget';

type Link = AppOpening['params'];

/** Opens the screen that a link names, if there is one. */
export function navigateDeeplink(link: Link) {
  const { page } = linkPath(link);
  if (!page) return;
  mixpanel.track('deeplink_open', { destination: page });

  const target = linkTarget(link);
  if (!target) return;
  const { name, params } = target;
  if (name === 'Recipe') mixpanel.track('go_to_recipe_press', { id: params.recipeId });
  openTarget(target, pushAnyway);
}

/** The analytics field for the record that an install link named. */
const installFields: Readonly<Record<string, string>> = {
  Recipe: 'recipeId',
  PublicShoppingList: 'userId',
  BrandPortal: 'sellerId',
  'Featured Cook': 'chefId',
  Challenge: 'challengeId',
};

/** Counts an install that came by a link: only the very first opening of the app can be one. */
export async function checkFirstOpen({ params, isByLink }: AppOpening) {
  const isFirst = (await getAsyncStorage(IS_FIRST_OPEN)) === null;
  await setAsyncStorage(IS_FIRST_OPEN, 'true');
  const { page, id = '' } = linkPath(params);
  if (!isFirst || !isByLink || !page) return;
  const field = installFields[page];
  logAnalytics('vm_branch_install', {
    link: String(params['~referring_link']),
    os: platformName,
    page,
    ...(field && { [field]: id }),
  });
}
