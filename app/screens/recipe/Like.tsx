import { StyleSheet } from 'react-native';

import { ReactionButton } from '@/components/reactions/ReactionButton';
import { recipeReactions } from '@/components/reactions/reactionKinds';
import { useRecipeLikeQuery } from '@/hooks/api/recipes';
import type { Recipe } from '@/models/records';

interface LikeProps {
  id: number;
  isLiked: Recipe['is_liked'];
}

/** The reader's own reaction to the recipe. */
export function Like({ id, isLiked }: LikeProps) {
  const { onLikeRecipe, isLoading } = useRecipeLikeQuery();
  return (
    <ReactionButton
      isLiking={isLoading}
      kinds={recipeReactions}
      liked={isLiked}
      onLike={(type) => void onLikeRecipe({ id, type })}
      pickerStyle={styles.picker}
      style={styles.button}
      testID="recipe_like_btn"
    />
  );
}

const styles = StyleSheet.create({
  picker: { bottom: 58, right: 0 },
  button: { paddingHorizontal: 11, borderWidth: 1, borderRadius: 24 },
});
