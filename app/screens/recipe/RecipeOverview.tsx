import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/controls/Text';
import { ReactionIcons } from '@/components/reactions/ReactionIcons';
import { recipeReactions } from '@/components/reactions/reactionKinds';
import { RecipeChallengeChip } from '@/components/recipe/RecipeChallengeChip';
import { RecipeTimeRow } from '@/components/recipe/RecipeTimeRow';
import { KeepApart } from '@/components/states/KeepApart';
import { CollapsibleText } from '@/components/text/CollapsibleText';
import { priceRange } from '@/config/constants';
import { useTranslation } from '@/i18n';
import type { Recipe } from '@/models/records';
import { colors, fonts, styling, textStyles } from '@/theme';
import { getRecipePublisherImage } from '@/utils/recipePictures';

import { Publisher } from './Publisher';
import { RecipeBrands } from './RecipeBrands';

/** What the reader wants to know before cooking: name, time, what others think, who it is by. */
export function RecipeOverview({ recipe }: { recipe: Recipe }) {
  const { t } = useTranslation();
  const { id, price, publisher, description, challenge } = recipe;
  const reactions = recipe.recipe_likes ?? [];
  const sellers = recipe.sellers ?? [];
  return (
    <View style={styles.overview}>
      <Text role="heading" style={styles.name}>
        {recipe.recipename}
      </Text>
      <RecipeTimeRow recipe={recipe} />
      {(reactions.length > 0 || Boolean(price)) && (
        <View style={styles.row}>
          {reactions.length > 0 && (
            <View style={styles.reactions} testID="recipe_reactions">
              <ReactionIcons kinds={recipeReactions} reactions={reactions} />
              <Text style={styles.count}>
                {recipe.likes} {t('general:GENERAL_PEOPLE_LIKED')}
              </Text>
            </View>
          )}
          {price ? <Text style={styles.price}>{priceRange[price]?.count}</Text> : null}
        </View>
      )}
      {publisher && (
        <Publisher
          publisher={publisher}
          publisherImage={getRecipePublisherImage(recipe)}
          recipeId={id}
        />
      )}
      {description ? (
        <CollapsibleText fontSize={16} lineHeight={24} linesWithSwitch={3} message={description} />
      ) : null}
      {challenge && <RecipeChallengeChip challengeId={challenge.id} hashtag={challenge.hashtag} />}
      {sellers.length > 0 && (
        <KeepApart record={sellers}>
          <RecipeBrands sellers={sellers} />
        </KeepApart>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  overview: { gap: 18, paddingHorizontal: styling.margin, paddingTop: 24 },
  name: { ...textStyles.display, color: colors.black_1 },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 24 },
  reactions: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  count: { color: colors.gray_2 },
  price: { marginLeft: 'auto', color: colors.gray_2, fontFamily: fonts.lato.bold, fontSize: 16 },
});
