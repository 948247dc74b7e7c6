/**
 * Every screen of the signed-in app under its route name. The first to be seen is there from the
 * start, the others are loaded together when one of them is first needed.
 */
import type { ComponentType } from 'react';

import type { RoomPage, RouteName, ScreenProps } from '@/routing/routes';
import { Threads } from '@/screens/home/Threads';
import { lazyWithPreload } from '@/utils/lazyWithPreload';

/**
 * These routes belong to the signed-out navigator and so have no entry in the table below.
 */
type SignedOut = 'Landing' | 'Login' | 'Password SignIn' | 'Forgot Password' | 'Reset Password';
/**
 * Left out of the table too, as none of these is a single page: the pages of a chat room, for
 * instance, are in `roomScreens`.
 */
type WithStack = 'home' | 'experiences' | 'shop' | 'Group Chat';
/**
 * A name added to `RouteName` ends up here unless it is excluded above, and the table then fails
 * to compile until it has a component for it.
 */
export type ScreenName = Exclude<RouteName, SignedOut | WithStack>;
/**
 * Ties each name to a component that takes the props of just that route, so a screen written for
 * other parameters is refused under the wrong name.
 */
type Screens = { [Name in ScreenName]: ComponentType<ScreenProps<Name>> };

/**
 * A type-only import, which is erased when compiled. An ordinary import here would pull all those
 * screens into the start.
 */
type Others = typeof import('./otherScreens');
/**
 * The loaded module, shared by all lazy screens. It is set by the first load that succeeds and
 * never cleared.
 */
let others: Others | undefined;
/**
 * Wraps one export of the shared module. The first function loads: `??=` skips the import once
 * `others` is set, and a failed import throws before the assignment, so `others` stays undefined
 * and a later call runs the import again. Calls that overlap may each reach the import, but they
 * receive the same module. The second function answers without waiting: the component if the
 * module is there, otherwise undefined.
 */
const lazyScreen = <Props extends object>(pick: (all: Others) => ComponentType<Props>) =>
  lazyWithPreload(
    async () => pick((others ??= await import('./otherScreens'))),
    () => others && pick(others)
  );

/**
 * Each call of `lazyScreen` makes a separate wrapper, so components that serve several routes are
 * wrapped once here. `post`, for example, stands under 'Cooking Story', 'Recommendation' and
 * 'Question'.
 */
const post = lazyScreen((all) => all.PostContainer);
const postForm = lazyScreen((all) => all.PostSubmissionContainer);
const challengeList = lazyScreen((all) => all.ChallengesContainer);
const categoryList = lazyScreen((all) => all.CategoryListContainer);
const category = lazyScreen((all) => all.FilteredCategoryContainer);

/**
 * Building this table loads nothing, since the entries other than `Threads` are only wrappers.
 * `satisfies` checks that no name is missing or unknown but keeps the precise type of each entry;
 * with a plain `Screens` annotation `preload` would be lost and `preloadScreens` would not
 * compile.
 */
const screens = {
  // In the tabs
  'Home Threads': Threads,
  'Feed Stories': lazyScreen((all) => all.FeedStories),
  'Feed Recipes': lazyScreen((all) => all.FeedRecipes),
  'Feed Challenge': challengeList,
  'Experiences Live': lazyScreen((all) => all.LivestreamList),
  'Experiences Challenges': challengeList,
  'Experiences Events': lazyScreen((all) => all.Events),
  cook: lazyScreen((all) => all.CookContainer),
  'Shop Recipes': lazyScreen((all) => all.ShoppableRecipes),
  'Shop Mylist': lazyScreen((all) => all.MyList),
  'Shop Ingredients': lazyScreen((all) => all.Ingredients),
  Profile: lazyScreen((all) => all.ProfileContainer),

  // Above the tabs
  create: lazyScreen((all) => all.CreateOverlay),
  PublicProfile: lazyScreen((all) => all.PublicProfileContainer),
  PublicShoppingList: lazyScreen((all) => all.PublicShoppingListContainer),
  'My Draft': lazyScreen((all) => all.MyDraftContainer),
  'User Livestreams': lazyScreen((all) => all.UserLivestream),
  'Saved Recipes': lazyScreen((all) => all.UserSavedRecipesContainer),
  'Saved Stories': lazyScreen((all) => all.UserSavedStoriesContainer),
  'Published Recipes': lazyScreen((all) => all.UserRecipesContainer),
  'Liked Recipes': lazyScreen((all) => all.UserLikedRecipesContainer),
  Settings: lazyScreen((all) => all.SettingsContainer),
  'Settings Auto Play': lazyScreen((all) => all.SettingsAutoPlayContainer),
  'Settings Language': lazyScreen((all) => all.SettingsLanguageContainer),
  'Settings Webview': lazyScreen((all) => all.SettingsWebviewContainer),
  'Settings Edit Profile': lazyScreen((all) => all.SettingsEditProfileContainer),
  'Settings Close Account': lazyScreen((all) => all.SettingsCloseAccountContainer),
  Recipe: lazyScreen((all) => all.RecipeContainer),
  'Recipe Comments': lazyScreen((all) => all.RecipeCommentContainer),
  'Recipe Submission': lazyScreen((all) => all.RecipeUploadContainer),
  'Recipe Success Upload': lazyScreen((all) => all.RecipeSuccessUploadContainer),
  Ingredient: lazyScreen((all) => all.IngredientContainer),
  IngredientRedirect: lazyScreen((all) => all.IngredientRedirectContainer),
  'Submission Form': lazyScreen((all) => all.SubmissionFormContainer),
  'Cooking Story': post,
  Recommendation: post,
  'Recommendation Submission': postForm,
  Question: post,
  'Question Submission': postForm,
  'Create Livestream': lazyScreen((all) => all.CreateLivestreamContainer),
  'Livestream Form Preview': lazyScreen((all) => all.LivestreamFormPreviewContainer),
  'Livestream Audience': lazyScreen((all) => all.LivestreamAudienceContainer),
  'Livestream Host': lazyScreen((all) => all.LivestreamHostContainer),
  'Livestream Ended': lazyScreen((all) => all.LivestreamEndedContainer),
  'Livestream Replay': lazyScreen((all) => all.LivestreamReplayContainer),
  BrandPortal: lazyScreen((all) => all.BrandPortalContainer),
  Product: lazyScreen((all) => all.ProductContainer),
  'Brand Recipes': lazyScreen((all) => all.BrandRecipesContainer),
  'Featured Cook': lazyScreen((all) => all.FeaturedCookContainer),
  Notification: lazyScreen((all) => all.NotificationContainer),
  'How To Use': lazyScreen((all) => all.HowToUseContainer),
  Occasion: lazyScreen((all) => all.OccasionContainer),
  Search: lazyScreen((all) => all.SearchContainer),
  Baking: category,
  Dessert: category,
  'Diets & Allergies': categoryList,
  Cuisines: categoryList,
  Meals: categoryList,
  'Baby & Me': categoryList,
  'Cooking Appliances': categoryList,
  'New Recipes': category,
  RecipeSeeMore: lazyScreen((all) => all.RecipeSeeMoreContainer),
  'Featured Cooks': lazyScreen((all) => all.FeaturedCooksContainer),
  Brands: lazyScreen((all) => all.BrandsContainer),
  'Joinnable GC Rooms': lazyScreen((all) => all.JoinnableGCRooms),
  'Group Chat Detail': lazyScreen((all) => all.GroupChatDetailContainer),
  Challenge: lazyScreen((all) => all.ChallengeContainer),
  Event: lazyScreen((all) => all.EventContainer),
  'Create Group': lazyScreen((all) => all.CreateGroup),
  'Group Chat Request List': lazyScreen((all) => all.GroupChatRequestsListContainer),
} satisfies Screens;

/** The pages in the tab of a chat room. */
const roomScreens = {
  chat: lazyScreen((all) => all.GroupChatContainer),
  details: lazyScreen((all) => all.GroupDetailsContainer),
  pinned: lazyScreen((all) => all.GroupPinnedMessages),
} satisfies { [Page in RoomPage]: ComponentType<ScreenProps<'Group Chat'>> };

/** The signed-out app. */
export const UnauthedNavigation = lazyWithPreload(
  async () => (await import('./UnauthedNavigation')).UnauthedNavigation
);

/**
 * `Object.keys` is typed as plain strings. The cast holds because `satisfies` lets no other key
 * into the table. The names come in the order in which they are written there.
 */
export const screenNames = Object.keys(screens) as ScreenName[];

/** For navigators, which see to it that a screen gets its own route. */
export const screenOf = (name: ScreenName) => screens[name] as ComponentType<object>;
/**
 * The cast drops the props that the page requires, so the compiler no longer notices if it is
 * rendered without its route. Use the result only as a navigator's `component`.
 */
export const roomScreenOf = (page: RoomPage) => roomScreens[page] as ComponentType<object>;

/** Loads the other screens before they are opened. */
export function preloadScreens() {
  // `as const` keeps the literal names, which are needed to index the table and to find `preload`
  // on the entries. A screen that is imported directly, such as 'Home Threads', has no place in
  // this list.
  const likely = [
    'Feed Stories',
    'Recipe',
    'cook',
    'create',
    'Profile',
    'Shop Ingredients', // there may be no connection where it is needed
  ] as const;
  // Nothing waits for these loads. They all draw on one module, so its code is there for the
  // unlisted screens as well once it has arrived; the list settles which wrappers are prepared in
  // advance.
  likely.forEach((name) => screens[name].preload());
  roomScreens.chat.preload();
  // This one has a module of its own, which the calls above don't bring in.
  UnauthedNavigation.preload(); // by the sign-out a new version may have replaced its file
}
