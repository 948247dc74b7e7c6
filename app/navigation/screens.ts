/**
 * Every screen of the signed-in app under its route name. The first to be seen is there from the
 * start, each other one is loaded when it is first opened.
 */
import type { ComponentType } from 'react';

import type { RoomPage, RouteName, ScreenProps } from '@/routing/routes';
import { Threads } from '@/screens/home/Threads';
import { onFirstOpen } from '@/utils/onFirstOpen';

type SignedOut = 'Landing' | 'Login' | 'Password SignIn' | 'Forgot Password' | 'Reset Password';
type TabWithStack = 'home' | 'experiences' | 'shop';
export type ScreenName = Exclude<RouteName, SignedOut | TabWithStack>;
type Screens = { [Name in ScreenName]: ComponentType<ScreenProps<Name>> };

const post = onFirstOpen(async () => (await import('@/screens/posts/PostContainer')).PostContainer);
const postForm = onFirstOpen(
  async () => (await import('@/screens/posts/PostSubmissionContainer')).PostSubmissionContainer
);
const challengeList = onFirstOpen(
  async () => (await import('@/screens/challenge/ChallengesContainer')).ChallengesContainer
);
const categoryList = onFirstOpen(
  async () => (await import('@/screens/cook/CategoryListContainer')).CategoryListContainer
);
const category = onFirstOpen(
  async () => (await import('@/screens/cook/FilteredCategoryContainer')).FilteredCategoryContainer
);
const groupChat = onFirstOpen(
  async () => (await import('@/screens/group-chat/GroupChatContainer')).GroupChatContainer
);

const screens = {
  // In the tabs
  'Home Threads': Threads,
  'Feed Stories': onFirstOpen(async () => (await import('@/screens/feed/FeedStories')).FeedStories),
  'Feed Recipes': onFirstOpen(async () => (await import('@/screens/feed/FeedRecipes')).FeedRecipes),
  'Feed Challenge': challengeList,
  'Experiences Live': onFirstOpen(
    async () => (await import('@/screens/livestream/LivestreamList')).LivestreamList
  ),
  'Experiences Challenges': challengeList,
  'Experiences Events': onFirstOpen(async () => (await import('@/screens/event/Events')).Events),
  cook: onFirstOpen(async () => (await import('@/screens/cook/CookContainer')).CookContainer),
  'Shop Recipes': onFirstOpen(
    async () => (await import('@/screens/shop/ShoppableRecipes')).ShoppableRecipes
  ),
  'Shop Mylist': onFirstOpen(async () => (await import('@/screens/shop/MyList')).MyList),
  'Shop Ingredients': onFirstOpen(
    async () => (await import('@/screens/shop/Ingredients')).Ingredients
  ),
  Profile: onFirstOpen(
    async () => (await import('@/screens/profile/ProfileContainer')).ProfileContainer
  ),

  // Above the tabs
  create: onFirstOpen(async () => (await import('@/screens/posts/CreateOverlay')).CreateOverlay),
  PublicProfile: onFirstOpen(
    async () => (await import('@/screens/profile/PublicProfileContainer')).PublicProfileContainer
  ),
  PublicShoppingList: onFirstOpen(
    async () =>
      (await import('@/screens/shop/PublicShoppingListContainer')).PublicShoppingListContainer
  ),
  'My Draft': onFirstOpen(
    async () => (await import('@/screens/settings/MyDraftContainer')).MyDraftContainer
  ),
  'User Livestreams': onFirstOpen(
    async () => (await import('@/screens/livestream/UserLivestream')).UserLivestream
  ),
  'Saved Recipes': onFirstOpen(
    async () => (await import('@/screens/profile/UserRecipes')).UserSavedRecipesContainer
  ),
  'Saved Stories': onFirstOpen(
    async () =>
      (await import('@/screens/profile/UserSavedStoriesContainer')).UserSavedStoriesContainer
  ),
  'Published Recipes': onFirstOpen(
    async () => (await import('@/screens/profile/UserRecipes')).UserRecipesContainer
  ),
  'Liked Recipes': onFirstOpen(
    async () => (await import('@/screens/profile/UserRecipes')).UserLikedRecipesContainer
  ),
  Settings: onFirstOpen(
    async () => (await import('@/screens/settings/SettingsContainer')).SettingsContainer
  ),
  'Settings Auto Play': onFirstOpen(
    async () =>
      (await import('@/screens/settings/SettingsAutoPlayContainer')).SettingsAutoPlayContainer
  ),
  'Settings Language': onFirstOpen(
    async () =>
      (await import('@/screens/settings/SettingsLanguageContainer')).SettingsLanguageContainer
  ),
  'Settings Webview': onFirstOpen(
    async () =>
      (await import('@/screens/settings/SettingsWebviewContainer')).SettingsWebviewContainer
  ),
  'Settings Edit Profile': onFirstOpen(
    async () =>
      (await import('@/screens/settings/SettingsEditProfileContainer')).SettingsEditProfileContainer
  ),
  'Settings Close Account': onFirstOpen(
    async () =>
      (await import('@/screens/settings/SettingsCloseAccountContainer'))
        .SettingsCloseAccountContainer
  ),
  Recipe: onFirstOpen(
    async () => (await import('@/screens/recipe/RecipeContainer')).RecipeContainer
  ),
  'Recipe Comments': onFirstOpen(
    async () => (await import('@/screens/recipe/RecipeCommentContainer')).RecipeCommentContainer
  ),
  'Recipe Submission': onFirstOpen(
    async () =>
      (await import('@/screens/recipe-upload/RecipeUploadContainer')).RecipeUploadContainer
  ),
  'Recipe Success Upload': onFirstOpen(
    async () =>
      (await import('@/screens/recipe-upload/RecipeSuccessUploadContainer'))
        .RecipeSuccessUploadContainer
  ),
  Ingredient: onFirstOpen(
    async () => (await import('@/screens/shop/IngredientContainer')).IngredientContainer
  ),
  IngredientRedirect: onFirstOpen(
    async () =>
      (await import('@/screens/shop/IngredientRedirectContainer')).IngredientRedirectContainer
  ),
  'Submission Form': onFirstOpen(
    async () => (await import('@/screens/posts/SubmissionFormContainer')).SubmissionFormContainer
  ),
  'Cooking Story': post,
  Recommendation: post,
  'Recommendation Submission': postForm,
  Question: post,
  'Question Submission': postForm,
  'Create Livestream': onFirstOpen(
    async () =>
      (await import('@/screens/livestream/CreateLivestreamContainer')).CreateLivestreamContainer
  ),
  'Livestream Form Preview': onFirstOpen(
    async () =>
      (await import('@/screens/livestream/LivestreamFormPreviewContainer'))
        .LivestreamFormPreviewContainer
  ),
  'Livestream Audience': onFirstOpen(
    async () =>
      (await import('@/screens/livestream/broadcast/LivestreamAudienceContainer'))
        .LivestreamAudienceContainer
  ),
  'Livestream Host': onFirstOpen(
    async () =>
      (await import('@/screens/livestream/broadcast/LivestreamHostContainer'))
        .LivestreamHostContainer
  ),
  'Livestream Ended': onFirstOpen(
    async () =>
      (await import('@/screens/livestream/LivestreamEndedContainer')).LivestreamEndedContainer
  ),
  'Livestream Replay': onFirstOpen(
    async () =>
      (await import('@/screens/livestream/broadcast/LivestreamReplayContainer'))
        .LivestreamReplayContainer
  ),
  BrandPortal: onFirstOpen(
    async () => (await import('@/screens/shop/BrandPortalContainer')).BrandPortalContainer
  ),
  Product: onFirstOpen(
    async () => (await import('@/screens/shop/ProductContainer')).ProductContainer
  ),
  'Brand Recipes': onFirstOpen(
    async () => (await import('@/screens/shop/BrandRecipesContainer')).BrandRecipesContainer
  ),
  'Featured Cook': onFirstOpen(
    async () => (await import('@/screens/cook/FeaturedCookContainer')).FeaturedCookContainer
  ),
  Notification: onFirstOpen(
    async () => (await import('@/screens/notification/NotificationContainer')).NotificationContainer
  ),
  'How To Use': onFirstOpen(
    async () => (await import('@/screens/shop/HowToUseContainer')).HowToUseContainer
  ),
  Occasion: onFirstOpen(
    async () => (await import('@/screens/cook/OccasionContainer')).OccasionContainer
  ),
  Search: onFirstOpen(
    async () => (await import('@/screens/search/SearchContainer')).SearchContainer
  ),
  Baking: category,
  Dessert: category,
  'Diets & Allergies': categoryList,
  Cuisines: categoryList,
  Meals: categoryList,
  'Baby & Me': categoryList,
  'Cooking Appliances': categoryList,
  'New Recipes': category,
  RecipeSeeMore: onFirstOpen(
    async () => (await import('@/screens/cook/RecipeSeeMoreContainer')).RecipeSeeMoreContainer
  ),
  'Featured Cooks': onFirstOpen(
    async () => (await import('@/screens/cook/FeaturedCooksContainer')).FeaturedCooksContainer
  ),
  Brands: onFirstOpen(async () => (await import('@/screens/shop/BrandsContainer')).BrandsContainer),
  'Joinnable GC Rooms': onFirstOpen(
    async () => (await import('@/screens/groups/joining/JoinnableGCRooms')).JoinnableGCRooms
  ),
  'Group Chat Detail': onFirstOpen(
    async () => (await import('@/screens/groups/GroupChatDetailContainer')).GroupChatDetailContainer
  ),
  Challenge: onFirstOpen(
    async () => (await import('@/screens/challenge/ChallengeContainer')).ChallengeContainer
  ),
  Event: onFirstOpen(async () => (await import('@/screens/event/EventContainer')).EventContainer),
  'Create Group': onFirstOpen(
    async () => (await import('@/screens/groups/create/CreateGroup')).CreateGroup
  ),
  'Group Chat': groupChat,
  'Group Chat Request List': onFirstOpen(
    async () =>
      (await import('@/screens/groups/joining/GroupChatRequestsListContainer'))
        .GroupChatRequestsListContainer
  ),
} satisfies Screens;

/** The pages in the tab of a chat room. */
const roomScreens: { [Page in RoomPage]: ComponentType<ScreenProps<'Group Chat'>> } = {
  chat: groupChat,
  details: onFirstOpen(
    async () => (await import('@/screens/groups/GroupDetailsContainer')).GroupDetailsContainer
  ),
  pinned: onFirstOpen(
    async () => (await import('@/screens/group-chat/GroupPinnedMessages')).GroupPinnedMessages
  ),
};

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
    'Group Chat',
    'create',
    'Profile',
    'Shop Ingredients', // there may be no connection where it is needed
  ] as const;
  likely.forEach((name) => screens[name].preload());
}
