/*
 * Lists the recipes made with one brand's products, under a header with the brand's logo and a
 * share button. The recipes are requested by the id from the route, so the list doesn't wait for
 * the brand. The brand is fetched beside it for the logo's label, for sharing and as a second
 * source of the logo.
 */
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { BackIcon } from '@/components/header/BackIcon';
import { HeaderComponent } from '@/components/header/HeaderComponent';
import { ShareButton } from '@/components/header/ShareButton';
import { VerticalScrollList } from '@/components/tiles/VerticalScrollList';
import { useBrand } from '@/hooks/api/brands';
import { useSellerRecipes } from '@/hooks/api/recipes';
import { useSystemShare } from '@/hooks/useSystemShare';
import { useTranslation } from '@/i18n';
import type { Seller } from '@/models/records';
import type { ScreenProps } from '@/routing/routes';
import { getDeeplinkParamsBrandRecipes } from '@/routing/shareLinks';
import { colors } from '@/theme';

import { BrandLogo } from './BrandLogo';

/** All recipes with a brand's products. */
export function BrandRecipesContainer({ route }: ScreenProps<'Brand Recipes'>) {
  const { t } = useTranslation();
  const { id, sellerLogo } = route.params;
  const { data: brand } = useBrand(id);
  // The logo from the route comes first, as it is there before the brand has loaded. With neither
  // of them the middle of the header stays empty.
  const logo = sellerLogo ?? brand?.brand_portal_logo_image;
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <HeaderComponent
        centerComponent={logo ? <BrandLogo file={logo} name={brand?.name} /> : undefined}
        isLeft
        isRight
        renderLeftIcon={() => <BackIcon size={20} />}
        renderRightIcon={() => brand && <ShareBrand brand={brand} />}
      />
      <VerticalScrollList
        empty={{ text: t('profile:PROFILE_NO_RECIPES') }}
        list={useSellerRecipes(id)}
        pageName="Brand Recipes"
        pageSection="Brand Recipes"
      />
    </SafeAreaView>
  );
}

/**
 * A component of its own because useSystemShare is given links made from a complete brand, and a
 * hook can't be called under a condition. It mounts once the brand is there.
 */
function ShareBrand({ brand }: { brand: Seller }) {
  const { onShare, isPreparing } = useSystemShare(getDeeplinkParamsBrandRecipes(brand));
  return <ShareButton isLoading={isPreparing} onPress={onShare} />;
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
});
