/*
 * Supplies the handler that starts joining a challenge, along with the sheets it relies on. The
 * challenge's type leads to the recipe form, the story form or a sheet offering both. Either way
 * runs through a creation hook, which is told how to open a new form with the challenge or its
 * hashtag already selected.
 */
import { View } from 'react-native';

import { CreateEntry } from '@/components/create/CreateEntry';
import { useCreation } from '@/components/create/useCreation';
import { BottomSheet } from '@/components/overlay/BottomSheet';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import type { Challenge } from '@/models/records';
import { push } from '@/routing/navigate';
import { logAnalytics } from '@/services/analytics';
import { styling } from '@/theme';

const WITH_RECIPE = 2;
const WITH_EITHER = 3;

/** Opens the form to join a challenge with, or asks which one. `joinSheets` have to be rendered. */
export function useJoinChallenge(challenge: Challenge) {
  const { hashtag } = challenge;
  // A missing type counts as 1. Number lets the string '2' match as well as 2, and any value other
  // than 2 or 3 leads to the story.
  const type = Number(challenge.type ?? 1);
  const { isVisible, onToggleVisibility } = useVisibilityToggle();
  const story = useCreation('cookingStory', {
    openNew: () => push('Submission Form', { preSelectedHashtag: hashtag }),
  });
  const recipe = useCreation('recipe', {
    openNew: () => push('Recipe Submission', { preSelectedChallenge: challenge }),
  });

  const onJoin = () => {
    logAnalytics('vm_join_challenge', { hashtag });
    if (type === WITH_EITHER) onToggleVisibility(true);
    else if (type === WITH_RECIPE) recipe.onPress();
    else story.onPress();
  };
  // Builds a handler that closes the sheet of choices first, so it does not stay open over what
  // comes next.
  const choose = (onPress: () => void) => () => {
    onToggleVisibility(false);
    onPress();
  };
  const joinSheets = (
    <>
      <BottomSheet
        isVisible={isVisible}
        onClose={onToggleVisibility}
        onRequestClose={onToggleVisibility}>
        <View style={{ paddingVertical: styling.gap }}>
          <CreateEntry kind="cookingStory" onPress={choose(story.onPress)} />
          <CreateEntry kind="recipe" onPress={choose(recipe.onPress)} />
        </View>
      </BottomSheet>
      {story.draftSheet}
      {recipe.draftSheet}
    </>
  );
  return { onJoin, joinSheets };
}
