import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Banners } from '@/components/banners/Banners';
import { Chip } from '@/components/controls/Chip';
import { OfflineState } from '@/components/states/OfflineState';
import { VerticalScrollList } from '@/components/tiles/VerticalScrollList';
import { BannerLocation } from '@/hooks/api/banners';
import { useShoppableRecipesQuery } from '@/hooks/api/groceryList';
import { useNetInfo } from '@/hooks/useNetInfo';
import { colors, styling } from '@/theme';

const SHOP_GROCER_FILTERS = [
  { key: 0, name: 'All', data: {} },
  { key: 1, name: 'FAIRPRICE', data: { vendor_id: 1 } },
  { key: 2, name: 'REDMART', data: { vendor_id: 2 } },
] as const;

/** Recipes whose ingredients a grocer sells. */
export function ShoppableRecipes() {
  const { isConnected } = useNetInfo();
  const [filter, choose] = useState<(typeof SHOP_GROCER_FILTERS)[number]>(SHOP_GROCER_FILTERS[0]);
  const list = useShoppableRecipesQuery(filter.data);
  if (!isConnected) return <OfflineState />;
  return (
    <View style={styles.page}>
      <ScrollView
        contentContainerStyle={styles.chips}
        horizontal
        role="tablist"
        showsHorizontalScrollIndicator={false}
        style={styles.strip}>
        {SHOP_GROCER_FILTERS.map((one) => (
          <Chip
            isSelected={one === filter}
            key={one.key}
            label={one.name.toUpperCase()}
            onPress={() => choose(one)}
          />
        ))}
      </ScrollView>
      <VerticalScrollList
        ListHeaderComponent={<Banners location={BannerLocation.shop} />}
        empty={{ text: 'No shoppable recipes yet' }}
        key={filter.key}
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
  strip: { flexGrow: 0, flexShrink: 0 },
  chips: { gap: 8, paddingHorizontal: styling.margin, paddingVertical: 6 },
});
