/*
 * Shows all recipes that match the filter key and value in the route, using the shared grid page.
 */
import { useSearchRecipes } from '@/hooks/api/recipes';
import { useScrollEnd } from '@/hooks/useScrollEnd';
import type { ScreenProps } from '@/routing/routes';
import { getDeeplinkParamsSeeMore } from '@/routing/shareLinks';
import { logAnalytics } from '@/services/analytics';

import { RecipeGridPage } from './RecipeGridPage';

/** All recipes of the category that a row showed a few of. */
export function RecipeSeeMoreContainer({ route }: ScreenProps<'RecipeSeeMore'>) {
  // The texts default to empty strings, so a route with just a filter still opens, with an empty
  // title.
  const { filterKey, filterValue, title = '', pageName = '', pageSection = '' } = route.params;
  const list = useSearchRecipes(filterKey, filterValue);
  // The events name the page and section that the route passes in, while the grid itself gets
  // `Recipe See More` as its page name.
  const page = { page_name: pageName, page_section: pageSection };
  const onScroll = useScrollEnd(() => logAnalytics('vm_see_all_scroll', page));
  return (
    <RecipeGridPage
      link={getDeeplinkParamsSeeMore(route.params)}
      list={list}
      onLoadMore={() => logAnalytics('vm_see_all_load_more', page)}
      onScroll={onScroll}
      onShare={() => logAnalytics('vm_share', page)}
      pageName="Recipe See More"
      pageSection="Recipe See More"
      title={title}
    />
  );
}
