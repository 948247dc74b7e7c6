/**
 * Every screen's name with its parameters. `go`, `push` and the screens themselves take their types
 * from here, so a wrong name or parameter doesn't build.
 */
import type {
  CookingStoryDraft,
  LivestreamFormValues,
  PostFormValues,
  RecipeFormValues,
} from '@/models/forms';
import type {
  Challenge,
  FeaturedCook,
  Ingredient,
  Livestream,
  Post,
  Recipe,
  Seller,
} from '@/models/records';

type Nothing = undefined;
interface PostPage {
  id: number;
  data?: Post;
}
interface PostFormPage {
  submissionData?: Post;
  draft?: PostFormValues;
}

export type RouteParams = {
  // Signed out
  Landing: Nothing;
  Login: Nothing;
  'Password SignIn': { email: string };
  'Forgot Password': { email: string };
  'Reset Password': { email: string; code: string };

  // The main tabs, and the screens inside them
  home: Nothing;
  experiences: Nothing;
  cook: Nothing;
  shop: Nothing;
  Profile: Nothing;
  'Home Threads': Nothing;
  'Feed Stories': Nothing;
  'Feed Recipes': { filter?: number } | Nothing;
  'Feed Challenge': Nothing;
  'Experiences Live': Nothing;
  'Experiences Challenges': Nothing;
  'Experiences Events': Nothing;
  'Shop Recipes': Nothing;
  'Shop Mylist': Nothing;
  'Shop Ingredients': Nothing;

  // Above the tabs
  create: Nothing;
  Search: Nothing;
  Notification: Nothing;
  Recipe: { recipeId: number };
  'Recipe Comments': { id: number };
  'Recipe Submission':
    | {
        recipe?: RecipeFormValues;
        recipeId?: number;
        group?: string;
        preSelectedChallenge?: Challenge;
      }
    | Nothing;
  'Recipe Success Upload': { recipe: Recipe };
  'Cooking Story': PostPage;
  Recommendation: PostPage;
  Question: PostPage;
  'Submission Form':
    | {
        formType?: 'CREATE' | 'UPDATE' | undefined;
        submissionData?: Post;
        draft?: CookingStoryDraft;
        preSelectedRecipe?: Recipe;
        preSelectedHashtag?: string;
        group?: string;
      }
    | Nothing;
  'Recommendation Submission': PostFormPage | Nothing;
  'Question Submission': PostFormPage | Nothing;
  'My Draft': Nothing;
  PublicProfile: { userId: number };
  'Published Recipes': Nothing;
  'Liked Recipes': Nothing;
  'Saved Recipes': Nothing;
  'Saved Stories': Nothing;
  Settings: Nothing;
  'Settings Auto Play': Nothing;
  'Settings Language': Nothing;
  'Settings Webview': { title: string; url: string };
  'Settings Edit Profile': Nothing;
  'Settings Close Account': Nothing;
  PublicShoppingList: { userId: number };
  Ingredient: { ingredientId: number };
  IngredientRedirect: { ingredient: Ingredient };
  BrandPortal: { sellerId: number; data?: Seller };
  Product: { productId: number };
  'Brand Recipes': { id: number; sellerLogo?: string };
  'How To Use': Nothing;
  Brands: Nothing;
  'Featured Cook': { chefId: number; data?: FeaturedCook };
  'Featured Cooks': Nothing;
  Occasion: { id: number };
  Baking: Nothing;
  Dessert: Nothing;
  'Diets & Allergies': Nothing;
  Cuisines: Nothing;
  Meals: Nothing;
  'Baby & Me': Nothing;
  'Cooking Appliances': Nothing;
  'New Recipes': Nothing;
  RecipeSeeMore: {
    filterKey: SeeMoreFilter;
    filterValue: number;
    title?: string;
    pageName?: string;
    pageSection?: string;
    pageImage?: string;
  };
  /** Any of the first three names the challenge. */
  Challenge: {
    id?: number;
    challengeId?: number;
    challengeHashtag?: string;
    showWinners?: boolean;
    data?: Challenge;
  };
  Event: { id: number };
  'User Livestreams': { id: number; filter?: 'past' | 'upcoming' };
  'Create Livestream': { livestreamId?: number; data?: LivestreamFormValues } | Nothing;
  'Livestream Form Preview': { livestreamId: number };
  'Livestream Audience': { id: number };
  'Livestream Host': Livestream & { isNew?: true }; // the form opens again after the preview
  'Livestream Ended': Pick<Livestream, 'id' | 'thumbnail' | 'title' | 'user'> & {
    isPublic: boolean;
    seconds: number;
    views: number;
  };
  'Livestream Replay': { id: number };
  // Room ids are text.
  'Group Chat': { id: string };
  'Group Chat Detail': { id: string };
  'Group Chat Request List': { groupId: string };
  'Joinnable GC Rooms': { showTooltip?: boolean } | Nothing;
  'Create Group': Nothing;
};

export type RouteName = keyof RouteParams;

/** The list kinds that the see-more screen can be opened on. */
export const seeMoreFilters = [
  'meals',
  'occasions',
  'cuisines',
  'equipment',
  'dietaries',
  'allergies',
] as const;
type SeeMoreFilter = (typeof seeMoreFilters)[number];

/** What a screen is given: `function RecipeContainer({ route }: ScreenProps<'Recipe'>)`. */
export interface ScreenProps<Name extends RouteName> {
  route: { key: string; name: Name; params: RouteParams[Name] };
}

export const tabs = ['home', 'experiences', 'cook', 'shop', 'Profile'] as const;

/** The screens of the tabs that have several, the one that opens first in front. All others lie above the tabs. */
export const tabScreens = {
  home: ['Home Threads', 'Feed Stories', 'Feed Recipes', 'Feed Challenge'],
  experiences: ['Experiences Challenges', 'Experiences Live', 'Experiences Events'],
  shop: ['Shop Recipes', 'Shop Mylist', 'Shop Ingredients'],
} as const satisfies Partial<Record<(typeof tabs)[number], readonly RouteName[]>>;

export const tabOfScreen: Readonly<Record<string, string>> = Object.fromEntries(
  Object.entries(tabScreens).flatMap(([tab, names]) => names.map((name) => [name, tab]))
);

/** Each joined room has a tab of its own, named by the room's id, with these pages in it. */
export const roomPages = ['chat', 'details', 'pinned'] as const;
export type RoomPage = (typeof roomPages)[number];
export const roomRoute = (roomId: string, page: RoomPage) => `${roomId}_${page}`;
