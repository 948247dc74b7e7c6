/*
 * Shows a recipe among the search results, with its picture, name, publisher, likes and cooking
 * time. ResultCard handles the press that opens the recipe, while the publisher and the heart have
 * touch areas and actions of their own. The card keeps no like state: it reads is_liked and likes
 * from the recipe, so a changed like shows once the recipe prop changes.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { Avatar } from '@/components/controls/Avatar';
import { Icon } from '@/components/controls/Icon';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { IMAGES } from '@/config/images';
import { useRecipeLikeQuery } from '@/hooks/api/recipes';
import { useTranslation } from '@/i18n';
import type { Recipe } from '@/models/records';
import { onPressPublisher } from '@/routing/openPublisher';
import { openRecipe } from '@/routing/openRecipe';
import { colors, fonts, styling, textStyles } from '@/theme';
import { namedTransformation, namedTransformationOptions } from '@/utils/namedTransformation';
import { getRecipePublisherImage, getRecipeThumbnail } from '@/utils/recipePictures';

import { ResultCard } from './ResultCard';

export function RecipeSearchCard({ recipe }: { recipe: Recipe }) {
  const { t } = useTranslation();
  const { onLikeRecipe } = useRecipeLikeQuery();
  const { id, recipename, publisher, likes, total_time, vendor } = recipe;
  // A real boolean for the icon and aria-checked. The like request gets the recipe's own is_liked,
  // which is the state before the press.
  const isLiked = Boolean(recipe.is_liked);
  // The recipe's id goes along with the publisher, so the handler knows from which recipe it was
  // opened.
  const openPublisher = () => onPressPublisher({ publisher, recipeId: id });
  // The badge on the picture marks recipes with a grocery_url, in the vendor's colour or in red if
  // there is none. Comparing likes with 0 yields a boolean, so zero likes render nothing, where a
  // bare 0 outside a Text would fail. A cooking time of 45 is shown with its unit, and one of 0 as
  // a dash.
  return (
    <ResultCard
      onPicture={
        recipe.grocery_url && (
          <View style={[styles.shop, { backgroundColor: vendor?.button_color || colors.red_1 }]}>
            <Image source={IMAGES.ICONS.SHOP} style={styles.shopIcon} tintColor={colors.white} />
          </View>
        )
      }
      onPress={() => openRecipe(id, 'Search', 'Recipes')}
      picture={
        namedTransformation(
          getRecipeThumbnail(recipe),
          namedTransformationOptions.imageRowThumbnail
        ).uri
      }
      testID="recipe_found">
      <Text numberOfLines={2} style={styles.name}>
        {recipename}
      </Text>
      {publisher?.name ? (
        <Touchable onPress={openPublisher} role="link" style={[styles.line, styles.publisher]}>
          <Avatar size={20} source={getRecipePublisherImage(recipe)} />
          <Text numberOfLines={1} style={styles.publisherName}>
            {publisher.name}
          </Text>
        </Touchable>
      ) : null}
      <View style={styles.line}>
        <Touchable
          aria-checked={isLiked}
          aria-label={t('general:GENERAL_LIKE')}
          onPress={() => void onLikeRecipe({ id, liked: recipe.is_liked })}
          role="switch"
          style={styles.heart}>
          <Icon
            color={isLiked ? colors.red_1 : colors.gray_2}
            name={isLiked ? 'favorite' : 'favorite-border'}
            set="material"
            size={22}
          />
          {likes > 0 && <Text style={styles.count}>{likes}</Text>}
        </Touchable>
        <Text style={styles.time}>
          {total_time > 0 ? `${total_time} ${t('recipe:RECIPE_MINS')}` : '-'}
        </Text>
      </View>
    </ResultCard>
  );
}

/**
 * The publisher is only as wide as its content, up to the full card, so the space beside it
 * doesn't open the publisher. The time takes the rest of its row and is aligned right, opposite
 * the heart.
 */
const styles = StyleSheet.create({
  shop: { position: 'absolute', top: 5, left: 5, padding: 5, borderRadius: 6 },
  shopIcon: { width: 15, height: 15 },
  name: { ...textStyles.reading, fontFamily: fonts.lato.bold },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  publisher: { alignSelf: 'flex-start', maxWidth: '100%', marginVertical: -12 }, // reaches into its neighbours' space
  publisherName: { ...textStyles.text, flexShrink: 1, color: colors.gray_2 },
  heart: { flexDirection: 'row', alignItems: 'center', gap: 5, height: styling.touch },
  count: { ...textStyles.text, color: colors.gray_2 },
  time: { ...textStyles.text, flex: 1, textAlign: 'right', color: colors.gray_2 },
});
