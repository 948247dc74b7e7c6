/*
 * Fills a `PictureTile` with a recipe's name, its publisher and a wrapping row of round brand
 * logos. The size of the picture is worked out once, when the module loads, and is exported
 * together with the height of the texts. A tap opens the recipe and hands on the two analytics
 * names.
 */
import { StyleSheet, View } from 'react-native';

import { Picture } from '@/components/controls/Picture';
import { brandPortalSellerUrl } from '@/config/addresses';
import type { Recipe, Seller } from '@/models/records';
import { openRecipe } from '@/routing/openRecipe';
import { radii, rowTileWidth } from '@/theme';
import { getRecipePublisherImage, getRecipeThumbnail } from '@/utils/recipePictures';
import { windowWidth } from '@/utils/windowSize';

import { Byline, PictureTile, TileName } from './PictureTile';

interface CuratedRecipeCardProps {
  recipe: Recipe;
  brands?: Seller[];
  pageName: string; // for analytics, like the next
  pageSection: string;
}

/**
 * Every card shares this width, and the height follows from it: a width of 160 gives a picture
 * 180.8 high.
 */
const width = rowTileWidth(windowWidth * 0.4);
export const curatedPicture = { width, height: width * 1.13, borderRadius: radii.card };
/** Height of the texts below the picture, with a name of one or two lines. */
export const CURATED_LINES = 72;

/** A recipe with whom it is from and the brands that it names. */
export function CuratedRecipeCard({
  recipe,
  brands = [],
  pageName,
  pageSection,
}: CuratedRecipeCardProps) {
  // Either of the two video fields is enough for the play mark. The brands' row is left out when
  // there are none, because even an empty view would add the gap of 4 that `PictureTile` puts
  // between its lines. The brand ids serve as keys, so they must differ within one recipe.
  return (
    <PictureTile
      hasVideo={Boolean(recipe.video || recipe.recipe_video_link)}
      height={curatedPicture.height}
      onPress={() => openRecipe(recipe.id, pageName, pageSection)}
      picture={getRecipeThumbnail(recipe)}
      width={width}>
      <TileName lines={2}>{recipe.recipename}</TileName>
      <Byline name={recipe.publisher?.name} picture={getRecipePublisherImage(recipe)} />
      {brands.length > 0 && (
        <View style={styles.brands}>
          {brands.map(({ id, name, brand_portal_logo_image }) => (
            <Picture
              fades={false}
              key={id}
              label={name}
              source={brandPortalSellerUrl + brand_portal_logo_image}
              style={styles.brand}
            />
          ))}
        </View>
      )}
    </PictureTile>
  );
}

const styles = StyleSheet.create({
  brands: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 4 },
  brand: { width: 28, height: 28, borderRadius: radii.round },
});
