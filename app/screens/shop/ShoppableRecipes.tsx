import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Banners } from '@/components/banners/Banners';
import { ChipTabs } from '@/components/controls/ChipTabs';
import { OfflineState } from '@/components/states/OfflineState';
import { VerticalScrollList } from '@/components/tiles/VerticalScrollList';
import { BannerLocation } from '@/hooks/api/banners';
import { useShoppableRecipesQuery } from '@/hooks/api/groceryList';
import { useNetInfo } from '@/hooks/useNetInfo';
import { colors } from '@/theme';

const SHOP_GROCER_FILTERS = [
  { id: 0, name: 'All', data: {} },
  { id: 1, name: 'FAIRPRICE', data: { vendor_id: 1 } },
  { id: 2, name: 'REDMART', data: { vendor_id: 2 } },
] as const;

/** Recipes whose ingredients a grocer sells. */
export function ShoppableRecipes() {
  const { isConnected } = useNetInfo();
  const [filter, choose] = useState<(typeof SHOP_GROCER_FILTERS)[number]>(SHOP_GROCER_FILTERS[0]);
  const list = useShoppableRecipesQuery(filter.data);
  if (!isConnected) return <OfflineState />;
  return (
    <View style={styles.page}>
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
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
});
