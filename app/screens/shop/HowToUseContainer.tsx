/*
 * Shows the products from `useHowToUse` as a two-column list below a header with a back button.
 * The query result goes whole to `PagedList`, which is also given the placeholders, the text for
 * an empty list and the query's `refetch` for refreshing.
 */
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { HeaderComponent } from '@/components/header/HeaderComponent';
import { PagedList } from '@/components/states/PagedList';
import { TilePlaceholders } from '@/components/states/Placeholders';
import { ProductCard, productTexts } from '@/components/tiles/ProductCard';
import { useHowToUse } from '@/hooks/api/products';
import { useTranslation } from '@/i18n';
import { colors, styling } from '@/theme';

/**
 * Cards take the width and placeholders the picture height from the same theme entry, so a change
 * there reaches both.
 */
const { width, height } = styling.verticalRecipeCard;

/** Products that come with an explanation. */
export function HowToUseContainer() {
  const { t } = useTranslation();
  const list = useHowToUse();
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <HeaderComponent isBack title="How To Use" />
      <PagedList
        columnWrapperStyle={styles.row}
        empty={{ text: t('search:SEARCH_EMPTY') }}
        list={list}
        loading={<TilePlaceholders picture={{ height }} texts={productTexts} />}
        numColumns={2}
        onRefresh={list.refetch}
        renderItem={({ item }) => <ProductCard product={item} width={width} />}
      />
    </SafeAreaView>
  );
}

/**
 * The gap between two cards is whatever their fixed widths leave over.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  row: {
    justifyContent: 'space-between',
    marginTop: styling.gridMargin,
    paddingHorizontal: styling.gridMargin,
  },
});
