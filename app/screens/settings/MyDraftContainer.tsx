/*
 * Joins the stored drafts with the handlers that resume them. The useCreation calls inside the JSX
 * are hooks, so they must stay unconditional and in order.
 */
import { useCreation } from '@/components/create/useCreation';
import { useDraftSlots } from '@/hooks/useDraftSlots';

import { MyDraft } from './MyDraft';

export function MyDraftContainer() {
  const slots = useDraftSlots();
  return (
    <MyDraft
      {...slots}
      onPressCookingStory={useCreation('cookingStory').onResume}
      onPressQuestion={useCreation('question').onResume}
      onPressRecipe={useCreation('recipe').onResume}
      onPressRecommendation={useCreation('recommendation').onResume}
    />
  );
}
