/**
 * All query keys, and which records their entries hold. A key is a name and then the request's
 * parameters: `[queryKeys.recipe, 12]`. A shorter key matches every entry that begins with it.
 */
import type { Event, Livestream, Post, Recipe } from '@/models/records';

/** The records that users like, save or delete. Such a change reaches them in every entry. */
export interface RecordKinds {
  recipe: Recipe;
  review: Post;
  live_streaming: Livestream;
  event: Event;
}
export type RecordKind = keyof RecordKinds;

interface Content {
  as: 'record' | 'list' | 'rows' | 'other';
  kinds: readonly RecordKind[];
}
/** `[name, id]` is one record. */
const one = (kind: RecordKind): Content => ({ as: 'record', kinds: [kind] });
/** A list, paged or not, of these records. */
const listOf = (...kinds: RecordKind[]): Content => ({ as: 'list', kinds });
/** A list of rows with the record in a field named after its kind: `row.recipe`. */
const rowsWith = (...kinds: RecordKind[]): Content => ({ as: 'rows', kinds });
const other: Content = { as: 'other', kinds: [] };

export const cacheContents = {
  // Feed and home
  feedRecipesFilters: other,
  feedRecipesFilterData: listOf('recipe'),
  feedPosts: rowsWith('recipe', 'review', 'live_streaming'),
  feedCarousels: other,
  feedRecipeCarousels: listOf('recipe'),
  feedSubmissionCarousels: listOf('recipe', 'review'),
  // Recipes
  recipe: one('recipe'),
  recipeComments: other,
  tagsSuggestion: other,
  recipeIngredients: other,
  recipeUnits: other,
  curatedRecipesBySeller: listOf('recipe'),
  productRecipes: listOf('recipe'),
  featuredCookRecipes: listOf('recipe'),
  recommendedRecipes: listOf('recipe'),
  recipeFeelings: other,
  recipeCuisines: other,
  recipeMeals: other,
  recipeOccasions: other,
  recipeCommonIngredient: other,
  recipeAppliances: other,
  recipeBrands: other,
  searchUserRecipes: listOf('recipe'),
  searchViewedRecipes: listOf('recipe'),
  searchSavedRecipes: listOf('recipe'),
  // Posts
  review: one('review'),
  reviewComments: other,
  // Challenges
  challenge: other,
  challengeRecipeInspiration: listOf('recipe'),
  challenges: other,
  challengesTab: other,
  challengesUsers: other,
  challengeSubmissions: listOf('recipe', 'review'),
  challengeWinnersSubmissions: listOf('recipe', 'review'),
  challengeTagSuggestions: other,
  submissionformSearchChallenge: other,
  // Shop and grocery list
  shopRecipes: listOf('recipe'),
  shopMyList: rowsWith('recipe'),
  shopIngredients: other,
  shopIngredientsSearch: other,
  shopIngredientsRecentAdded: other,
  publicShoppingList: other,
  ingredient: other,
  // Profile
  profileData: other,
  person: other,
  profileRecipes: listOf('recipe'),
  profileSavedRecipes: listOf('recipe'),
  profileLikedRecipes: listOf('recipe'),
  profileSavedStories: rowsWith('review'),
  profileLastViewed: listOf('recipe'),
  profileLivestreams: listOf('live_streaming'),
  activeUsers: other,
  profileReviews: listOf('review'),
  profileLivestreamPast: listOf('live_streaming'),
  profileLivestreamUpcoming: listOf('live_streaming'),
  // Notifications and banners
  unreadNotification: other,
  markAllNotificationAsRead: other,
  notifications: other,
  banners: other,
  // Livestreams
  livestream: one('live_streaming'),
  livestreams: listOf('live_streaming'),
  searchLivestream: listOf('live_streaming'),
  livestreamChat: other,
  livestreamViewers: other,
  // Search
  searchRecent: other,
  taggableRecipes: other,
  searchPopular: other,
  searchFilterCookingTime: other,
  searchRecipe: listOf('recipe'),
  searchChallenges: other,
  searchLive: listOf('live_streaming'),
  searchCreator: other,
  searchEvents: listOf('event'),
  // Cook tab
  cookTopCollection: other,
  cookDynamicSection: listOf('recipe'),
  cookFeaturedCreators: other,
  cookBrands: other,
  cookGetRecipes: listOf('recipe'),
  cookSearchRecipes: listOf('recipe'),
  cookMeals: other,
  cookCuisines: other,
  cookDiets: other,
  cookAppliances: other,
  cookBabyAndMe: other,
  cookWebinarsRecipes: listOf('recipe'),
  cookWebinars: other,
  // Pages of occasions, cooks, brands and products
  occasion: other,
  product: other,
  featuredCook: other,
  brand: other,
  products: other,
  howToUse: other,
  // Events
  eventsTab: other,
  eventsList: listOf('event'),
  event: one('event'),
};

type Name = keyof typeof cacheContents;

/** The names of all entries that hold records of this kind. */
export const namesOf = (kind: RecordKind) =>
  Object.entries<Content>(cacheContents)
    .filter(([, { kinds }]) => kinds.includes(kind))
    .map(([name]) => name);

const names = Object.fromEntries(Object.keys(cacheContents).map((name) => [name, name]));

export const queryKeys = {
  ...(names as { [Key in Name]: Key }),
  recipesBySeller: 'curatedRecipesBySeller', // the same entries under two names
} as const;

/**
 * Persisted without an expiry date: the own profile, which the next start needs to sign the user
 * in, and the grocery list, because many shops have no connection.
 */
export const neverExpiringKeys: readonly string[] = [
  queryKeys.profileData,
  queryKeys.shopIngredients,
];

/** The keys of the group chat, whose records `chatCache.ts` updates. */
export const gcQueryKeys = {
  userRooms: 'userRooms',
  joinnableRooms: 'joinnableRooms',
  roomPublic: 'roomPublic',
  roomMembers: 'roomMembers',
  roomOnboardMembers: 'roomOnboardMembers',
  roomInviteMembers: 'roomInviteMembers',
  roomChats: 'roomChats',
  roomPendingChats: 'roomPendingChats',
  roomPinnedChats: 'roomPinnedChats',
  room: 'room',
  requests: 'joinRequests',
  inviteLink: 'inviteLink',
} as const;

/**
 * Never persisted: lists of other people, some with phone numbers, and live chats. They show only
 * with a connection anyway.
 */
export const neverPersistedKeys: readonly string[] = [
  gcQueryKeys.requests,
  gcQueryKeys.roomMembers,
  gcQueryKeys.roomOnboardMembers,
  gcQueryKeys.roomInviteMembers,
  queryKeys.searchCreator,
  queryKeys.livestreamViewers,
  queryKeys.livestreamChat,
];
