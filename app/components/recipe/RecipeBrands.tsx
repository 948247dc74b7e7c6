/*
 * Shows a label followed by a row of brand logos that scrolls sideways. Pressing a logo opens the
 * portal page of that seller, unless the row is part of a preview.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { brandPortalSellerUrl } from '@/config/addresses';
import { useTranslation } from '@/i18n';
import type { Seller } from '@/models/records';
import { push } from '@/routing/navigate';
import { colors } from '@/theme';

interface RecipeBrandsProps {
  sellers: readonly Seller[];
  /**
   * The logos stay visible in a preview, but their presses are disabled so that nothing navigates
   * away.
   */
  isPreview: boolean;
}

/** The brands tagged on the recipe, by their logos. */
export function RecipeBrands({ sellers, isPreview }: RecipeBrandsProps) {
  const { t } = useTranslation();
  // The picture's address is the base and the stored image name joined as they are, with no
  // separator put between them. The name goes into aria-label because a logo alone gives a screen
  // reader nothing to read. An empty list would leave the label standing by itself, so RecipeHead
  // renders this only when there are sellers.
  return (
    <View style={styles.brands}>
      <Text style={styles.label}>{t('recipeUpload:RECIPE_UPLOAD_BRAND')}</Text>
      <ScrollView
        contentContainerStyle={styles.logos}
        horizontal
        showsHorizontalScrollIndicator={false}>
        {sellers.map(({ id, name, brand_portal_logo_image }) => (
          <Touchable
            aria-label={name}
            disabled={isPreview}
            key={id}
            onPress={() => push('BrandPortal', { sellerId: id })}
            style={styles.brand}>
            <Picture
              fit="contain"
              source={brandPortalSellerUrl + brand_portal_logo_image}
              style={styles.logo}
            />
          </Touchable>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  brands: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  label: { color: colors.gray_11 },
  logos: { gap: 14 },
  brand: { alignItems: 'center', justifyContent: 'center' },
  logo: { width: 40, height: 40, backgroundColor: colors.transparent },
});
