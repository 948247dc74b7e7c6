/**
 * Every screen of the signed-in app under its route name. The first to be seen is there from the
 * start, the others are loaded together when one of them is first needed.
 */
import type { ComponentType } from 'react';

import type { RoomPage, RouteName, ScreenProps } from '@/routing/routes';
import { Threads } from '@/screens/home/Threads';
import { onFirstOpen } from '@/utils/onFirstOpen';

type SignedOut = 'Landing' | 'Login' | 'Password SignIn' | 'Forgot Password' | 'Reset Password';
type WithStack = 'home' | 'experiences' | 'shop' | 'Group Chat';
export type ScreenName = Exclude<RouteName, SignedOut | WithStack>;
type Screens = { [Name in ScreenName]: ComponentType<ScreenProps<Name>> };

const others = () => import('./otherScreens');

const post = onFirstOpen(async () => (await others()).PostContainer);
const postForm = onFirstOpen(async () => (await others()).PostSubmissionContainer);
const challengeList = onFirstOpen(async () => (await others()).ChallengesContainer);
const categoryList = onFirstOpen(async () => (await others()).CategoryListContainer);
const category = onFirstOpen(async () => (await others()).FilteredCategoryContainer);

const screens = {
  // In the tabs
  'Home Threads': Threads,
  'Feed Stories': onFirstOpen(async () => (await others()).FeedStories),
  'Feed Recipes': onFirstOpen(async () => (await others()).FeedRecipes),
  'Feed Challenge': challengeList,
  'Experiences Live': onFirstOpen(async () => (await others()).LivestreamList),
  'Experiences Challenges': challengeList,
  'Experiences Events': onFirstOpen(async () => (await others()).Events),
  cook: onFirstOpen(async () => (await others()).CookContainer),
  'Shop Recipes': onFirstOpen(async () => (await others()).ShoppableRecipes),
  'Shop Mylist': onFirstOpen(async () => (await others()).MyList),
  'Shop Ingredients': onFirstOpen(async () => (await others()).Ingredients),
  Profile: onFirstOpen(async () => (await others()).ProfileContainer),

  // Above the tabs
  create: onFirstOpen(async () => (await others()).CreateOverlay),
  PublicProfile: onFirstOpen(async () => (await others()).PublicProfileContainer),
  PublicShoppingList: onFirstOpen(async () => (await others()).PublicShoppingListContainer),
  'My Draft': onFirstOpen(async () => (await others()).MyDraftContainer),
  'User Livestreams': onFirstOpen(async () => (await others()).UserLivestream),
  'Saved Recipes': onFirstOpen(async () => (await others()).UserSavedRecipesContainer),
  'Saved Stories': onFirstOpen(async () => (await others()).UserSavedStoriesContainer),
  'Published Recipes': onFirstOpen(async () => (await others()).UserRecipesContainer),
  'Liked Recipes': onFirstOpen(async () => (await others()).UserLikedRecipesContainer),
  Settings: onFirstOpen(async () => (await others()).SettingsContainer),
  'Settings Auto Play': onFirstOpen(async () => (await others()).SettingsAutoPlayContainer),
  'Settings Language': onFirstOpen(async () => (await others()).SettingsLanguageContainer),
  'Settings Webview': onFirstOpen(async () => (await others()).SettingsWebviewContainer),
  'Settings Edit Profile': onFirstOpen(async () => (await others()).SettingsEditProfileContainer),
  'Settings Close Account': onFirstOpen(async () => (await others()).SettingsCloseAccountContainer),
  Recipe: onFirstOpen(async () => (await others()).RecipeContainer),
  'Recipe Comments': onFirstOpen(async () => (await others()).RecipeCommentContainer),
  'Recipe Submission': onFirstOpen(async () => (await others()).RecipeUploadContainer),
  'Recipe Success Upload': onFirstOpen(async () => (await others()).RecipeSuccessUploadContainer),
  Ingredient: onFirstOpen(async () => (await others()).IngredientContainer),
  IngredientRedirect: onFirstOpen(async () => (await others()).IngredientRedirectContainer),
  'Submission Form': onFirstOpen(async () => (await others()).SubmissionFormContainer),
  'Cooking Story': post,
  Recommendation: post,
  'Recommendation Submission': postForm,
  Question: post,
  'Question Submission': postForm,
  'Create Livestream': onFirstOpen(async () => (await others()).CreateLivestreamContainer),
  'Livestream Form Preview': onFirstOpen(
    async () => (await others()).LivestreamFormPreviewContainer
  ),
  'Livestream Audience': onFirstOpen(async () => (await others()).LivestreamAudienceContainer),
  'Livestream Host': onFirstOpen(async () => (await others()).LivestreamHostContainer),
  'Livestream Ended': onFirstOpen(async () => (await others()).LivestreamEndedContainer),
  'Livestream Replay': onFirstOpen(async () => (await others()).LivestreamReplayContainer),
  BrandPortal: onFirstOpen(async () => (await others()).BrandPortalContainer),
  Product: onFirstOpen(async () => (await others()).ProductContainer),
  'Brand Recipes': onFirstOpen(async () => (await others()).BrandRecipesContainer),
  'Featured Cook': onFirstOpen(async () => (await others()).FeaturedCookContainer),
  Notification: onFirstOpen(async () => (await others()).NotificationContainer),
  'How To Use': onFirstOpen(async () => (await others()).HowToUseContainer),
  Occasion: onFirstOpen(async () => (await others()).OccasionContainer),
  Search: onFirstOpen(async () => (await others()).SearchContainer),
  Baking: category,
  Dessert: category,
  'Diets & Allergies': categoryList,
  Cuisines: categoryList,
  Meals: categoryList,
  'Baby & Me': categoryList,
  'Cooking Appliances': categoryList,
  'New Recipes': category,
  RecipeSeeMore: onFirstOpen(async () => (await others()).RecipeSeeMoreContainer),
  'Featured Cooks': onFirstOpen(async () => (await others()).FeaturedCooksContainer),
  Brands: onFirstOpen(async () => (await others()).BrandsContainer),
  'Joinnable GC Rooms': onFirstOpen(async () => (await others()).JoinnableGCRooms),
  'Group Chat Detail': onFirstOpen(async () => (await others()).GroupChatDetailContainer),
  Challenge: onFirstOpen(async () => (await others()).ChallengeContainer),
  Event: onFirstOpen(async () => (await others()).EventContainer),
  'Create Group': onFirstOpen(async () => (await others()).CreateGroup),
  'Group Chat Request List': onFirstOpen(
    async () => (await others()).GroupChatRequestsListContainer
  ),
} satisfies Screens;

/** The pages in the tab of a chat room. */
const roomScreens = {
  chat: onFirstOpen(async () => (await others()).GroupChatContainer),
  details: onFirstOpen(async () => (await others()).GroupDetailsContainer),
  pinned: onFirstOpen(async () => (await others()).GroupPinnedMessages),
} satisfies { [Page in RoomPage]: ComponentType<ScreenProps<'Group Chat'>> };

export const screenNames = Object.keys(screens) as ScreenName[];

/** For navigators, which see to it that a screen gets its own route. */
export const screenOf = (name: ScreenName) => screens[name] as ComponentType<object>;
export const roomScreenOf = (page: RoomPage) => roomScreens[page] as ComponentType<object>;

/** Has the next screens ready before they are asked for. */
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
