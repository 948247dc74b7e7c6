/*
 * Connects the general reaction button to the like request for recipes. The reaction comes from
 * the recipe record, and the request gets the present one together with the type that was chosen.
 */
import { StyleSheet, useWindowDimensions } from 'react-native';

import { namedWidth, ReactionButton } from '@/components/reactions/ReactionButton';
import { recipeReactions } from '@/components/reactions/reactionKinds';
import { useRecipeLikeQuery } from '@/hooks/api/recipes';
import type { Recipe } from '@/models/records';
import { radii } from '@/theme';

interface LikeProps {
  id: number;
  isLiked: Recipe['is_liked'];
}

/** The reader's own reaction to the recipe. */
export function Like({ id, isLiked }: LikeProps) {
  const { onLikeRecipe, isLoading } = useRecipeLikeQuery();
  const { width } = useWindowDimensions();
  // At 360 the label is shown, at 359 only the icon is left. The window's width is watched, so
  // rotating updates this.
  const showsLabel = width >= 360; // the main button needs the space
  return (
    <ReactionButton
      isLiking={isLoading}
      kinds={recipeReactions}
      liked={isLiked}
      onLike={(type) => void onLikeRecipe({ id, liked: isLiked, type })}
      pickerStyle={styles.picker}
      showsLabel={showsLabel}
      style={[styles.button, showsLabel && styles.named]}
      testID="recipe_like_btn"
    />
  );
}

/**
 * The minimum width of named applies only with the label.
 */
const styles = StyleSheet.create({
  picker: { bottom: 58, right: 0 },
  button: { borderWidth: 1, borderRadius: radii.round },
  named: { minWidth: namedWidth + 24 },
});
