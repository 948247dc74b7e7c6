/*
 * Lists shoppable recipes under a row of grocer tabs. The chosen tab is the only state: its `data`
 * goes to the query as the filter, and its `id` marks the tab and keys the list, so that another
 * tab mounts a new list that starts at the top.
 */
import { useState } from 'react';

import { Banners } from '@/components/banners/Banners';
import { ChipTabs } from '@/components/controls/ChipTabs';
import { OnlinePage } from '@/components/states/OnlinePage';
import { VerticalScrollList } from '@/components/tiles/VerticalScrollList';
import { BannerLocation } from '@/hooks/api/banners';
import { useShoppableRecipesQuery } from '@/hooks/api/groceryList';

/**
 * 'All' has an empty `data`, so its query names no vendor.
 */
const SHOP_GROCER_FILTERS = [
  { id: 0, name: 'All', data: {} },
  { id: 1, name: 'FAIRPRICE', data: { vendor_id: 1 } },
  { id: 2, name: 'REDMART', data: { vendor_id: 2 } },
] as const;

/** Recipes whose ingredients a grocer sells. */
export function ShoppableRecipes() {
  // The type is spelled out because `as const` would otherwise narrow the state to the first tab,
  // and `choose` would reject the others.
  const [filter, choose] = useState<(typeof SHOP_GROCER_FILTERS)[number]>(SHOP_GROCER_FILTERS[0]);
  const list = useShoppableRecipesQuery(filter.data);
  return (
    <OnlinePage>
      <ChipTabs onSelect={choose} selected={filter.id} tabs={SHOP_GROCER_FILTERS} />
      <VerticalScrollList
        ListHeaderComponent={<Banners location={BannerLocation.shop} />}
        empty={{ text: 'No shoppable recipes yet' }}
        key={filter.id}
        list={list}
        pageName="Shop"
        pageSection="Shop"
        recipeCardProps={{ showShopBanner: true }}
      />
    </OnlinePage>
  );
}
