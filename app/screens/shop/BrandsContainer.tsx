/*
 * Shows brands in a grid of two columns, where a press on a card is logged and then opens that
 * brand's portal. The brands come from useBrandsFetching, and PagedList is given the placeholders
 * and the text for the times when there is nothing to show.
 */
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { HeaderComponent } from '@/components/header/HeaderComponent';
import { PagedList } from '@/components/states/PagedList';
import { TilePlaceholders } from '@/components/states/Placeholders';
import { ImageCard } from '@/components/tiles/ImageCard';
import { useBrandsFetching } from '@/hooks/api/brands';
import { useScrollEnd } from '@/hooks/useScrollEnd';
import { useTranslation } from '@/i18n';
import type { Seller } from '@/models/records';
import { push } from '@/routing/navigate';
import { logAnalytics, mixpanel } from '@/services/analytics';
import { colors, styling } from '@/theme';
import { getBrandImageDisplay } from '@/utils/brandImage';

export function BrandsContainer() {
  const { t } = useTranslation();
  // The returned handler needs the scroll events of the list, which scrollEventThrottle limits to
  // about one in 16 ms, or some 60 a second.
  const onScroll = useScrollEnd(() => logAnalytics('vm_vertical_brands_scroll'));
  const open = (brand: Seller) => {
    const { id, name } = brand;
    logAnalytics('vm_brand_clicked', { id, from: 'Brands', section: 'Brands' });
    mixpanel.track('brand_card_press', { id, brand_name: name });
    // The whole brand goes along as data, so the portal has a record to hand to useBrand besides
    // the id.
    push('BrandPortal', { sellerId: id, data: brand });
  };
  // useBrandsFetching is a hook within the JSX and has to stay clear of any condition.
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <HeaderComponent isBack isUppercase title="Brands" />
      <PagedList
        columnWrapperStyle={styles.row}
        empty={{ text: t('search:SEARCH_EMPTY') }}
        list={useBrandsFetching()}
        loading={<TilePlaceholders />}
        numColumns={2}
        onScroll={onScroll}
        renderItem={({ item }) => (
          <ImageCard
            id={item.id}
            image={getBrandImageDisplay(item.brand_portal_image, item.brand_portal_logo_image)}
            name={item.name}
            onPress={() => open(item)}
            width={styling.verticalRecipeCard.width}
          />
        )}
        scrollEventThrottle={16}
      />
    </SafeAreaView>
  );
}

/**
 * The cards have a fixed width from the theme, so what is left of a row goes between the two.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  row: { justifyContent: 'space-between', paddingHorizontal: styling.gridMargin },
});
