/**
 * Every screen of the signed-in app under its route name. The first to be seen is there from the
 * start, the others are loaded together when one of them is first needed.
 */
import type { ComponentType } from 'react';

import type { RoomPage, RouteName, ScreenProps } from '@/routing/routes';
import { Threads } from '@/screens/home/Threads';
import { lazyWithPreload } from '@/utils/lazyWithPreload';

type SignedOut = 'Landing' | 'Login' | 'Password SignIn' | 'Forgot Password' | 'Reset Password';
type WithStack = 'home' | 'experiences' | 'shop' | 'Group Chat';
export type ScreenName = Exclude<RouteName, SignedOut | WithStack>;
type Screens = { [Name in ScreenName]: ComponentType<ScreenProps<Name>> };

const others = () => import('./otherScreens');

const post = lazyWithPreload(async () => (await others()).PostContainer);
const postForm = lazyWithPreload(async () => (await others()).PostSubmissionContainer);
const challengeList = lazyWithPreload(async () => (await others()).ChallengesContainer);
const categoryList = lazyWithPreload(async () => (await others()).CategoryListContainer);
const category = lazyWithPreload(async () => (await others()).FilteredCategoryContainer);

const screens = {
  // In the tabs
  'Home Threads': Threads,
  'Feed Stories': lazyWithPreload(async () => (await others()).FeedStories),
  'Feed Recipes': lazyWithPreload(async () => (await others()).FeedRecipes),
  'Feed Challenge': challengeList,
  'Experiences Live': lazyWithPreload(async () => (await others()).LivestreamList),
  'Experiences Challenges': challengeList,
  'Experiences Events': lazyWithPreload(async () => (await others()).Events),
  cook: lazyWithPreload(async () => (await others()).CookContainer),
  'Shop Recipes': lazyWithPreload(async () => (await others()).ShoppableRecipes),
  'Shop Mylist': lazyWithPreload(async () => (await others()).MyList),
  'Shop Ingredients': lazyWithPreload(async () => (await others()).Ingredients),
  Profile: lazyWithPreload(async () => (await others()).ProfileContainer),

  // Above the tabs
  create: lazyWithPreload(async () => (await others()).CreateOverlay),
  PublicProfile: lazyWithPreload(async () => (await others()).PublicProfileContainer),
  PublicShoppingList: lazyWithPreload(async () => (await others()).PublicShoppingListContainer),
  'My Draft': lazyWithPreload(async () => (await others()).MyDraftContainer),
  'User Livestreams': lazyWithPreload(async () => (await others()).UserLivestream),
  'Saved Recipes': lazyWithPreload(async () => (await others()).UserSavedRecipesContainer),
  'Saved Stories': lazyWithPreload(async () => (await others()).UserSavedStoriesContainer),
  'Published Recipes': lazyWithPreload(async () => (await others()).UserRecipesContainer),
  'Liked Recipes': lazyWithPreload(async () => (await others()).UserLikedRecipesContainer),
  Settings: lazyWithPreload(async () => (await others()).SettingsContainer),
  'Settings Auto Play': lazyWithPreload(async () => (await others()).SettingsAutoPlayContainer),
  'Settings Language': lazyWithPreload(async () => (await others()).SettingsLanguageContainer),
  'Settings Webview': lazyWithPreload(async () => (await others()).SettingsWebviewContainer),
  'Settings Edit Profile': lazyWithPreload(
    async () => (await others()).SettingsEditProfileContainer
  ),
  'Settings Close Account': lazyWithPreload(
    async () => (await others()).SettingsCloseAccountContainer
  ),
  Recipe: lazyWithPreload(async () => (await others()).RecipeContainer),
  'Recipe Comments': lazyWithPreload(async () => (await others()).RecipeCommentContainer),
  'Recipe Submission': lazyWithPreload(async () => (await others()).RecipeUploadContainer),
  'Recipe Success Upload': lazyWithPreload(
    async () => (await others()).RecipeSuccessUploadContainer
  ),
  Ingredient: lazyWithPreload(async () => (await others()).IngredientContainer),
  IngredientRedirect: lazyWithPreload(async () => (await others()).IngredientRedirectContainer),
  'Submission Form': lazyWithPreload(async () => (await others()).SubmissionFormContainer),
  'Cooking Story': post,
  Recommendation: post,
  'Recommendation Submission': postForm,
  Question: post,
  'Question Submission': postForm,
  'Create Livestream': lazyWithPreload(async () => (await others()).CreateLivestreamContainer),
  'Livestream Form Preview': lazyWithPreload(
    async () => (await others()).LivestreamFormPreviewContainer
  ),
  'Livestream Audience': lazyWithPreload(async () => (await others()).LivestreamAudienceContainer),
  'Livestream Host': lazyWithPreload(async () => (await others()).LivestreamHostContainer),
  'Livestream Ended': lazyWithPreload(async () => (await others()).LivestreamEndedContainer),
  'Livestream Replay': lazyWithPreload(async () => (await others()).LivestreamReplayContainer),
  BrandPortal: lazyWithPreload(async () => (await others()).BrandPortalContainer),
  Product: lazyWithPreload(async () => (await others()).ProductContainer),
  'Brand Recipes': lazyWithPreload(async () => (await others()).BrandRecipesContainer),
  'Featured Cook': lazyWithPreload(async () => (await others()).FeaturedCookContainer),
  Notification: lazyWithPreload(async () => (await others()).NotificationContainer),
  'How To Use': lazyWithPreload(async () => (await others()).HowToUseContainer),
  Occasion: lazyWithPreload(async () => (await others()).OccasionContainer),
  Search: lazyWithPreload(async () => (await others()).SearchContainer),
  Baking: category,
  Dessert: category,
  'Diets & Allergies': categoryList,
  Cuisines: categoryList,
  Meals: categoryList,
  'Baby & Me': categoryList,
  'Cooking Appliances': categoryList,
  'New Recipes': category,
  RecipeSeeMore: lazyWithPreload(async () => (await others()).RecipeSeeMoreContainer),
  'Featured Cooks': lazyWithPreload(async () => (await others()).FeaturedCooksContainer),
  Brands: lazyWithPreload(async () => (await others()).BrandsContainer),
  'Joinnable GC Rooms': lazyWithPreload(async () => (await others()).JoinnableGCRooms),
  'Group Chat Detail': lazyWithPreload(async () => (await others()).GroupChatDetailContainer),
  Challenge: lazyWithPreload(async () => (await others()).ChallengeContainer),
  Event: lazyWithPreload(async () => (await others()).EventContainer),
  'Create Group': lazyWithPreload(async () => (await others()).CreateGroup),
  'Group Chat Request List': lazyWithPreload(
    async () => (await others()).GroupChatRequestsListContainer
  ),
} satisfies Screens;

/** The pages in the tab of a chat room. */
const roomScreens = {
  chat: lazyWithPreload(async () => (await others()).GroupChatContainer),
  details: lazyWithPreload(async () => (await others()).GroupDetailsContainer),
  pinned: lazyWithPreload(async () => (await others()).GroupPinnedMessages),
} satisfies { [Page in RoomPage]: ComponentType<ScreenProps<'Group Chat'>> };

export const screenNames = Object.keys(screens) as ScreenName[];

/** For navigators, which see to it that a screen gets its own route. */
export const screenOf = (name: ScreenName) => screens[name] as ComponentType<object>;
export const roomScreenOf = (page: RoomPage) => roomScreens[page] as ComponentType<object>;

/** Loads the other screens before they are opened. */
export function preloadScreens() {
  const likely = [
    'Feed Stories',
    'Recipe',
    'cook',
    'create',
    'Profile',
    'Shop Ingredients', // there may be no connection where it is needed
  ] as const;
  likely.forEach((name) => screens[name].preload());
  roomScreens.chat.preload();
}
