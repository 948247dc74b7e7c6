/** The vocabulary that features share with each other and with the server. */
import type { RealtimeEvent } from '@/models/records';
import type { InAppBrowserOptions } from '@/platform/inAppBrowser';
import { colors } from '@/theme';

import { environment } from './addresses';
import { EnvConfig } from './env';

/** `type` of a post. */
export const cookingStoryType = { cookingStory: null, recommendation: 1, question: 2 } as const;

/** What a comment is about; recipes and posts with the same id are different things. */
export const COMMENT_TYPE = { REVIEW: 1, RECIPE: 2 } as const;
export type CommentType = (typeof COMMENT_TYPE)[keyof typeof COMMENT_TYPE];

/** What the header of a livestream screen shows; the `LivestreamAudienceType` is another thing. */
export const liveStreamType = { practice: 1, live: 2, replay: 3, preview: 4 } as const;
export const livestreamTypeLabel = {
  1: 'livestream:AUDIENCE_PRIVATE',
  2: 'livestream:LIVE_NOW',
  3: 'livestream:REPLAY',
  4: 'livestream:LIVE_PREVIEW',
} as const;

/** Kind of a challenge's date chip. */
export const dateTypeChip = { active: 0, starting: 1, ending: 2, completed: 3 } as const;

/** `status` of a challenge. */
export const CHALLENGE_STATUS = {
  TRENDING: 'Trending',
  UPCOMING: 'Upcoming',
  COMPLETED: 'Completed',
} as const;

/** Roles in a group, found by the server's role in upper case; labels belong to the texts of "general". */
export const GC_MEMBER_STATUS = {
  OWNER: { label: 'GENERAL_OWNER' },
  ADMIN: { label: 'GENERAL_ADMIN' },
  MEMBER: { label: 'GENERAL_MEMBER' },
} as const;

/** Whether the cooking-story form makes a post or changes one. */
export const REVIEW_FORM_TYPE = { CREATE: 'CREATE', UPDATE: 'UPDATE' } as const;

/** ms that a phone needs to remove an overlay's window. An iPhone can't open another one before. */
export const WINDOW_REMOVAL = 50;

/** Sent with the push token. */
export const DEVICE_TYPES = { android: 1, ios: 2 } as const;

/** The recipe filters that the app opens by itself; all others come from the server. */
export const RECIPE_FILTERS = [
  { key: 1, name: 'RECIPE_FILTER_NEW' },
  { key: 2, name: 'RECIPE_FILTER_CURATED' },
] as const;

/** In minutes. */
export const COOKING_TIME_FILTERS = [
  { id: 1, name: '15', min: 0, max: 15 },
  { id: 2, name: '30', min: 0, max: 30 },
  { id: 3, name: '60', min: 0, max: 60 },
  { id: 4, name: '120', min: 0, max: 120 },
] as const;

/** Price levels of recipes. */
export const priceRange = {
  1: { count: '$', translation: 'recipeUpload:RECIPE_PRICE_RANGE_1' },
  2: { count: '$$', translation: 'recipeUpload:RECIPE_PRICE_RANGE_2' },
  3: { count: '$$$', translation: 'recipeUpload:RECIPE_PRICE_RANGE_3' },
} as const;

/** Push topics. */
export const FCM_TOPICS = {
  VEGETARIAN: 'Vegetarian',
  BAKING: 'Baking',
  NEW_RECIPES: 'NewRecipes',
  BABY_AND_ME: 'BabyAndMe',
  CHALLENGES: 'Challenges',
  GLOBAL: EnvConfig.GLOBAL_NOTIF_TOPIC,
  GLOBAL_2: environment === 'production' ? '_production' : '_staging', // behind "en_" or "id_"
} as const;

export const INAPP_BROWSER_CONFIG: InAppBrowserOptions = {
  dismissButtonStyle: 'cancel',
  toolbarColor: colors.red_1,
  secondaryToolbarColor: colors.yellow_8,
  controlsColor: 'black',
  readerMode: false,
  showTitle: true,
  enableBarCollapsing: true,
  enableDefaultShareMenuItem: true,
};

/** The time in which a second tap may follow, in ms. */
export const SECOND_TAP = 400;

/** What the photo and video pickers offer. */
export const imagePickerGeneralOptions = {
  mediaTypes: 'images',
  allowsEditing: false,
  quality: 0.8,
} as const;
export const multiImagePickerOptions = {
  ...imagePickerGeneralOptions,
  allowsMultipleSelection: true,
  selectionLimit: 9,
  orderedSelection: true, // otherwise iOS may change the order in which they were chosen
} as const;
export const videoPickerGeneralOptions = {
  mediaTypes: 'videos',
  allowsMultipleSelection: false,
} as const;

/** A whole text that is a secure web address. */
export const urlRegex =
  /^[hH]ttps:\/\/.(?:www\.)?[-a-zA-Z0-9@:%._+~#=]{2,256}\.[a-z]{2,6}\b[-a-zA-Z0-9@:%_+.~#?&/=]*$/;

/** What marks a pasted line as one of a list: "- ", "12. ", "2 - ", "3) ", "1.2.3 ". Amounts stay: "1.5 kg", "2-3 minutes". */
export const numberingPrefixPattern =
  /^(?:[-–—•·▪◦●○☐□▢]|\*(?=\s)|\d+(?:(?:\.\d+)*(?:[.)](?!\d)|\s?[-–]\s(?!\s*\d))|(?:\.\d+){2,}\s|$))\s*/;

/** For `matchAll` and `replace`; a global pattern keeps its position between calls of `test` and `exec`. */
export const hashtagRegexPattern = /#\w*/g;

/** Realtime channel and its events. */
export const pusherChannel = { user: { all: 'App.User.All' } } as const;
export const pusherEvents: { readonly [Event in RealtimeEvent]: `App\\Events\\${Event}` } = {
  RecipeCommentCreated: 'App\\Events\\RecipeCommentCreated',
  ReviewCommentCreated: 'App\\Events\\ReviewCommentCreated',
  LiveStreamUpdatedId: 'App\\Events\\LiveStreamUpdatedId',
  LiveStreamUpdatedEn: 'App\\Events\\LiveStreamUpdatedEn',
  LiveStreamReactions: 'App\\Events\\LiveStreamReactions',
  LiveChatMessageCreated: 'App\\Events\\LiveChatMessageCreated',
};
