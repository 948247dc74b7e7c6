/*
 * Stacks the parts at the top of a recipe's page and leaves out those for which the recipe has no
 * data. The parent supplies the author's part as children, which lands between the times and the
 * description. The preview flag is passed down to the challenge and the brands, the two parts that
 * can be pressed to navigate.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/controls/Text';
import { ErrorBoundary } from '@/components/states/ErrorBoundary';
import { CollapsibleText } from '@/components/text/CollapsibleText';
import type { Seller } from '@/models/records';
import { colors, styling, textStyles } from '@/theme';

import { RecipeBrands } from './RecipeBrands';
import { RecipeChallengeChip } from './RecipeChallengeChip';
import { RecipeTimeRow, type TimedRecipe } from './RecipeTimeRow';

interface RecipeHeadProps {
  /**
   * Just the fields shown here rather than a whole recipe, so any object that has them will do.
   * Missing sellers count as none.
   */
  recipe: TimedRecipe & {
    recipename: string;
    description: string | null;
    challenge: { id: number; hashtag: string } | null;
    sellers?: readonly Seller[];
  };
  children: ReactNode; // whose recipe it is
  isPreview?: boolean; // nothing in it leads away
}

/** The top of a recipe: name, time, author and description. */
export function RecipeHead({ recipe, children, isPreview = false }: RecipeHeadProps) {
  const { recipename, description, challenge, sellers = [] } = recipe;
  // The length is compared with 0 because a bare 0 would itself be rendered, and React Native does
  // not accept that outside a Text. The error boundary wraps the brands alone, so that a failure
  // there leaves the name, times and description in place.
  return (
    <View style={styles.head}>
      <Text role="heading" style={styles.name}>
        {recipename}
      </Text>
      <RecipeTimeRow recipe={recipe} />
      {children}
      {description ? (
        <CollapsibleText fontSize={16} lineHeight={24} linesWithSwitch={3} message={description} />
      ) : null}
      {challenge && (
        <RecipeChallengeChip
          challengeId={isPreview ? 0 : challenge.id}
          hashtag={challenge.hashtag}
        />
      )}
      {sellers.length > 0 && (
        <ErrorBoundary record={sellers}>
          <RecipeBrands isPreview={isPreview} sellers={sellers} />
        </ErrorBoundary>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { gap: 18, paddingHorizontal: styling.margin, paddingTop: 24 },
  name: { ...textStyles.display, color: colors.black_1 },
});
