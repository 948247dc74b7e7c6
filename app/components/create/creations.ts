import type { TextKey } from '@/i18n';
import { push } from '@/routing/navigate';
import type { DraftForms } from '@/services/drafts';
import type { IconGlyph } from '@/theme/iconSets';

/** What can be created; each kind has one draft and one slot in the upload queue. */
export type CreationKind = Exclude<keyof DraftForms, 'recipeChanges'>;

interface Creation<Draft> {
  title: TextKey;
  icon: IconGlyph;
  testID: string;
  /** Opens the form, empty or with the draft. */
  open: (draft?: Draft) => void;
  event?: string; // for analytics, whenever the form opens
  // Shown while the previous one is being published; without it several are allowed.
  refusal?: string;
  /**
   * The toast after the old draft was deleted. Without it the old draft stays until the new form is
   * saved.
   */
  removal?: TextKey;
}

export const creations: { [Kind in CreationKind]: Creation<DraftForms[Kind]> } = {
  recipe: {
    title: 'tab:TAB_CREATE_RECIPE_TITLE',
    icon: { set: 'material', name: 'restaurant-menu' },
    testID: 'menu_create_recipe_btn',
    open: (recipe) => push('Recipe Submission', recipe && { recipe }),
    refusal: 'Previous recipe submission is still pending.',
    removal: 'toast:TOAST_SUCCESS_RECIPE_DRAFT_REMOVE',
  },
  cookingStory: {
    title: 'tab:TAB_COOKING_STORY_TITLE',
    icon: { set: 'material', name: 'photo-camera' },
    testID: 'menu_create_cooking_story_btn',
    open: (draft) =>
      push('Submission Form', draft ? { draft, formType: draft.formType } : undefined),
    refusal: 'Previous cooking story submission is still pending.',
  },
  livestream: {
    title: 'tab:TAB_LIVESTREAM_TITLE',
    icon: { set: 'material', name: 'videocam' },
    testID: 'menu_create_livestream_btn',
    open: (data) => push('Create Livestream', data && { data }),
    event: 'live_press',
    removal: 'toast:TOAST_SUCCESS_DRAFT_REMOVE',
  },
  question: {
    title: 'tab:TAB_CREATE_QUESTION_TITLE',
    icon: { set: 'material', name: 'help' },
    testID: 'menu_create_question_btn',
    open: (draft) => push('Question Submission', draft && { draft }),
    event: 'ask_question_press',
    refusal: 'Previous question submission is still pending.',
  },
  recommendation: {
    title: 'tab:TAB_CREATE_RECOMMENDATION_TITLE',
    icon: { set: 'material', name: 'lightbulb' },
    testID: 'menu_create_recommendation_btn',
    open: (draft) => push('Recommendation Submission', draft && { draft }),
    event: 'tips_press',
    refusal: 'Previous recommendation submission is still pending.',
  },
};
