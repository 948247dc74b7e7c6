/**
 * The names under which server data is cached. An entry's key is one of these, then the request's
 * parameters: `[queryKeys.recipe, 12]`. A shorter key reaches every entry that begins with it.
 */
export const queryKeys = {
  // Feed and home
  feedRecipesFilters: 'feedRecipesFilters',
  feedRecipesFilterData: 'feedRecipesFilterData',
  feedPosts: 'feedPosts',
  // Recipes
  recipe: 'recipe',
  recipeComments: 'recipeComments',
  recipeIngredients: 'recipeIngredients',
  recipeUnits: 'recipeUnits',
  curatedRecipesBySeller: 'curatedRecipesBySeller',
  recipesBySeller: 'curatedRecipesBySeller', // the same entries as above
  productRecipes: 'productRecipes',
  featuredCookRecipes: 'featuredCookRecipes',
  recipeFeelings: 'recipeFeelings',
  recipeCuisines: 'recipeCuisines',
  recipeMeals: 'recipeMeals',
  recipeOccasions: 'recipeOccasions',
  recipeCommonIngredient: 'recipeCommonIngredient',
  recipeAppliances: 'recipeAppliances',
  recipeBrands: 'recipeBrands',
  searchUserRecipes: 'searchUserRecipes',
  searchViewedRecipes: 'searchViewedRecipes',
  searchSavedRecipes: 'searchSavedRecipes',
  // Posts
  review: 'review',
  reviewComments: 'reviewComments',
  // Challenges
  challenge: 'challenge',
  challengeRecipeInspiration: 'challengeRecipeInspiration',
  challenges: 'challenges',
  challengesTab: 'challengesTab',
  challengesUsers: 'challengesUsers',
  challengeSubmissions: 'challengeSubmissions',
  challengeWinnersSubmissions: 'challengeWinnersSubmissions',
  challengeTagSuggestions: 'challengeTagSuggestions',
  submissionformSearchChallenge: 'submissionformSearchChallenge',
  // Shop and grocery list
  shopRecipes: 'shopRecipes',
  shopMyList: 'shopMyList',
  shopIngredients: 'shopIngredients',
  shopIngredientsToggle: 'shopIngredientsToggle',
  shopIngredientsDelete: 'shopIngredientsDelete',
  shopIngredientsSearch: 'shopIngredientsSearch',
  shopIngredientsRecentAdded: 'shopIngredientsRecentAdded',
  // Profile
  profileData: 'profileData',
  profileRecipes: 'profileRecipes',
  profileSavedRecipes: 'profileSavedRecipes',
  profileLikedRecipes: 'profileLikedRecipes',
  profileSavedStories: 'profileSavedStories',
  profileLastViewed: 'profileLastViewed',
  profileLivestreams: 'profileLivestreams',
  profileReviews: 'profileReviews',
  profileLivestreamPast: 'profileLivestreamPast',
  profileLivestreamUpcoming: 'profileLivestreamUpcoming',
  // Notifications and banners
  unreadNotification: 'unreadNotification',
  markAllNotificationAsRead: 'markAllNotificationAsRead',
  notifications: 'notifications',
  banners: 'banners',
  // Livestreams
  livestream: 'livestream',
  livestreams: 'livestreams',
  searchLivestream: 'searchLivestream',
  // Search
  searchRecent: 'searchRecent',
  searchPopular: 'searchPopular',
  searchFilterCookingTime: 'searchFilterCookingTime',
  searchRecipe: 'searchRecipe',
  searchChallenges: 'searchChallenges',
  searchLive: 'searchLive',
  searchCreator: 'searchCreator',
  searchEvents: 'searchEvents',
  // Cook tab
  cookTopCollection: 'cookTopCollection',
  cookDynamicSection: 'cookDynamicSection',
  cookFeaturedCreators: 'cookFeaturedCreators',
  cookBrands: 'cookBrands',
  cookGetRecipes: 'cookGetRecipes',
  cookSearchRecipes: 'cookSearchRecipes',
  cookMeals: 'cookMeals',
  cookCuisines: 'cookCuisines',
  cookDiets: 'cookDiets',
  cookAppliances: 'cookAppliances',
  cookBabyAndMe: 'cookBabyAndMe',
  cookWebinarsRecipes: 'cookWebinarsRecipes',
  cookWebinars: 'cookWebinars',
  // Catalogue pages
  occasion: 'occasion',
  product: 'product',
  featuredCook: 'featuredCook',
  brand: 'brand',
  products: 'products',
  // Events
  eventsTab: 'eventsTab',
  eventsList: 'eventsList',
  event: 'event',
} as const;

/** The same for group chat. */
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
} as const;
