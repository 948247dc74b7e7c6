/** The values of the forms, as they are edited, saved as drafts and submitted. */
import type { PickedMedia } from '@/platform/pickMedia';
import type { IngredientRow } from '@/utils/recipeIngredients';
import type { InstructionRow } from '@/utils/recipeInstructions';

import type {
  Address,
  Challenge,
  Livestream,
  ProductLink,
  RecipeForm,
  Seller,
  Tag,
} from './records';

/** A file of this device, or the address of one that is stored already. */
type Picture = string;

export interface SelectedVideo {
  uri: string;
  extention: string; // spelt as the server spells it
  contentType: string;
  fileSize: number; // bytes
  duration: number; // ms
}

/** Chosen photos that are still being made smaller: if the app is ended now, the draft has them. */
type PendingPhotos = PickedMedia[] | undefined;

/** The video that an edited post or recipe has; both addresses are the stored one. */
export interface StoredVideo {
  uri: Address;
  localPath: Address;
  progress: 100;
}

type VideoValue = SelectedVideo | StoredVideo;

export const storedVideo = (uri: Address | null): StoredVideo | null =>
  uri ? { uri, localPath: uri, progress: 100 } : null;

/** A question or a recommendation. */
export interface PostFormValues {
  id: number | null; // of the post that is being changed
  title: string;
  comment: string;
  photos: Picture[];
  pendingPhotos?: PendingPhotos;
  video: VideoValue | null;
  video_thumbnail: Picture | null;
}

export const emptyPostForm: PostFormValues = {
  id: null,
  title: '',
  comment: '',
  photos: [],
  video: null,
  video_thumbnail: null,
};

export interface CookingStoryDraft extends PostFormValues {
  recipe: { id: number; recipename: string } | null;
  formType?: 'CREATE' | 'UPDATE';
  groups?: string[]; // chat rooms that get it too
}

/** A cooking story, question or recommendation as it is published. */
export interface ReviewSubmissionForm extends Omit<PostFormValues, 'id'> {
  id?: number | null;
  type?: 1 | 2;
  recipe_id?: number | null;
  rate?: 0;
  user_id?: number;
  groups?: string[];
}

export interface RecipeFormValues {
  id: number | null;
  recipename: string;
  description: string;
  images: Picture[];
  pendingPhotos?: PendingPhotos;
  video: VideoValue | null;
  video_thumbnail: Picture | null;
  price: number | null;
  servings: number;
  preptime: number;
  cookingtime: number;
  level_of_difficulty: number | null;
  ingredients: IngredientRow[];
  instructions: InstructionRow[];
  instructions_headers: number[];
  cuisines: Tag[];
  meals: Tag[];
  occasions: Tag[];
  feelings: Tag[];
  common_ingredients: Tag[];
  equipment: Tag[];
  sellers: Seller[];
  selectedGroups: string[];
  challenge: Pick<Challenge, 'id' | 'hashtag'> | null;
}

type SentField = Exclude<
  keyof RecipeFormValues,
  'ingredients' | 'selectedGroups' | 'challenge' | 'pendingPhotos'
>;
/** Doesn't compile while `RecipeForm` lacks a field of the form: the server would never get it. */
type SentRecipe = Pick<RecipeForm['recipe'], SentField> & RecipeForm['recipe'];

export interface RecipeSubmissionForm extends Omit<RecipeForm, 'recipe'> {
  recipe: Omit<SentRecipe, 'video'> & Pick<RecipeFormValues, 'video'>;
}

export interface LivestreamFormValues {
  title: string;
  thumbnail: Picture | '';
  products: ProductLink[];
  start_date: string; // ISO 8601 in UTC, "" when not scheduled
  isPrivate?: boolean; // the host has chosen that in the preview
}

/** An ended livestream that its host shows in the feed. */
export interface LivestreamSubmissionForm extends Pick<Livestream, 'id' | 'caption' | 'thumbnail'> {
  publishToFeed: true;
}
