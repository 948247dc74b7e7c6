/*
 * Covers the product's page with a layer of its own: a header with a back button above the
 * scrolling list of recipes. The query's whole result comes in from the caller and goes on to the
 * list as it is, and leaving the layer is the caller's to handle too.
 */
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { HeaderComponent } from '@/components/header/HeaderComponent';
import { VerticalScrollList } from '@/components/tiles/VerticalScrollList';
import type { useProductRecipes } from '@/hooks/api/recipes';
import { useTranslation } from '@/i18n';
import { colors } from '@/theme';

interface ProductRecipesOverlayProps {
  title: string;
  recipes: ReturnType<typeof useProductRecipes>;
  onBack: () => void;
  onScrollBeginDrag: () => void;
}

/** All recipes with a product, over the product's page. */
export function ProductRecipesOverlay({
  title,
  recipes,
  onBack,
  onScrollBeginDrag,
}: ProductRecipesOverlayProps) {
  const { t } = useTranslation();
  return (
    <SafeAreaView edges={['top']} style={styles.layer}>
      <HeaderComponent isBack onBack={onBack} title={title} />
      <VerticalScrollList
        empty={{ text: t('profile:PROFILE_NO_RECIPES') }}
        list={recipes}
        onScrollBeginDrag={onScrollBeginDrag}
        pageName="Product"
        pageSection="Recipes"
      />
    </SafeAreaView>
  );
}

/**
 * The layer is positioned absolutely, so it fills the parent it is rendered in, and its white
 * ground hides what lies below.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, backgroundColor: colors.white },
});
