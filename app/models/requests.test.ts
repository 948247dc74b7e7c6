/**
 * Every call as the server must see it: method, path, and the query of a GET or the body of all
 * others. The real back end tells what reached it.
 */
import * as auth from '@/api/auth';
import { groupChat } from '@/api/groupChat';
import * as groceries from '@/api/groceryList';
import * as livestreams from '@/api/livestreams';
import * as posts from '@/api/posts';
import * as recipes from '@/api/recipes';
import * as tags from '@/api/tags';
import * as users from '@/api/users';
import { levers } from '@/testing/backEnd';

import { Eloquent } from './eloquent';
import type { RecipeForm } from './records';

/**
 * These classes come off one `Eloquent` object, while the other calls are plain functions reached
 * through the imported modules. The rows call them as `User.search(...)` or `Event.getOne(1)`, so
 * the class stays the receiver and `this` inside a static method still points at it. Inside this
 * module `Event` is the model class and hides the global DOM `Event`. It is also the one built
 * with `new`: `{ name: 'Fair' }` saves to `event/create`, but `{ id: 5 }` with `true` as second
 * argument saves to `event/5`.
 */
const {
  Banner,
  Challenge,
  ChallengeCarousel,
  CookingClass,
  Cuisine,
  Dietary,
  Equipment,
  Event,
  Feed,
  FileUpload,
  Meal,
  NotificationLog,
  Occasion,
  Product,
  Recipe,
  SearchLog,
  Seller,
  ShoppingItem,
  User,
} = Eloquent;

/**
 * Serves both the create and the edit row, and the whole object is expected back as the body; for
 * the edit the 5 appears in the path alone. The cast through `unknown` turns off the shape check,
 * so the compiler won't point here when `RecipeForm` changes. `groups: null` and the empty
 * `ingredients` and `recipe` must survive in a body, unlike an empty list in a query.
 */
const recipeForm = { groups: null, ingredients: [], recipe: {} } as unknown as RecipeForm;
/**
 * `photos` is a string that contains JSON, not an array, and has to arrive as that same string.
 * The two null fields must be sent as null too: if a call dropped them, the logged body would lack
 * keys that the row expects, and null doesn't equal a missing key. Creating and editing expect the
 * same five fields, with the id 7 of the edit in the path only.
 */
const postForm = { title: 'Soto', comment: '', photos: '[]', video: null, video_thumbnail: null };
/**
 * As with the post's photos, `products` is JSON text that must not be parsed or encoded a second
 * time on its way. `start_date: null` has to stay in the body as an explicit null.
 */
const livestreamForm = { title: 'Live', thumbnail: 'x', products: '[]', start_date: null };
/**
 * Shared by many paginated rows, both as the argument and as the expected query, and spread into
 * larger queries such as `{ ...page, dietaries: [3] }`. The value 2 tells a call that passes its
 * page on from one that would send a fixed first page.
 */
const page = { page: 2 };
/**
 * The space, `&` and `#` show whether query values are encoded. Put raw into an address as
 * `?query=so to&#&page=1`, the `&` would end the value at "so to", and everything from `#` on
 * would be a fragment, which is not sent, so `page` would be lost as well. Rows that use this
 * object pass only if the text arrives whole and `page` beside it.
 */
const search = { query: 'so to&#', page: 1 };
/**
 * The same object is handed to the call and expected as the body. That holds for all the constants
 * above: a call that changed its argument would change the expectation with it, and later rows
 * that share the object too, so arguments have to be treated as read-only.
 */
const account = { email: 'nobody@example.com' };

/**
 * One request as the back end recorded it, in order of arrival. The interface describes JSON from
 * another process, so nothing checks the shape at run time; if the back end renames a field, the
 * comparisons in the test fail rather than the compilation.
 */
interface Logged {
  /**
   * In upper case, since the test compares it with 'GET' exactly and joins it to the path to form
   * strings such as 'POST auth/login'. The rows use GET, POST and DELETE.
   */
  method: string;
  /**
   * Has no leading slash and no query string, and its escapes are already undone: the row for
   * `getOneUser('../delete/5')` expects the plain slashes back. Group chat paths carry their
   * `v1/gc/` prefix here. Spelling counts, so `increament-views` must read the same in the client,
   * the back end and the table.
   */
  path: string;
  /**
   * Holds typed values rather than the raw text of the address. The rows expect `page: 2`,
   * `active: false` and `range: [0, 30]`, and `toEqual` doesn't take '2' for 2. A list of one must
   * stay a list as well: `meals: [9]` may not come back as 9.
   */
  query: object;
  /**
   * Compared for POST and DELETE. A request that sends no data must be logged with an empty
   * object, not null or undefined, because rows such as `auth.logout()` expect `{}`. Types are
   * kept as sent: in the shopping item row `ingredient_id` is the number 20 but `category_id` the
   * string '17'.
   */
  body: object;
  /**
   * False when the local back end has no route for the request. Such a request is still logged,
   * which lets the test check its form although nothing can answer it.
   */
  exists: boolean;
}

/**
 * The call is wrapped in a function so that nothing is sent while the table is being built; the
 * test decides when each one starts. `request` is the method, one space and the path with its ids
 * filled in. `data` is the query for a GET and the body otherwise, and may be left out when
 * nothing is sent.
 */
type Row = [call: () => Promise<unknown>, request: string, data?: object];
/**
 * The order is part of the check, because row n is compared with the nth logged request. Each call
 * must therefore send exactly one request: a second one, or none, shifts all later rows. `data`
 * lists what the server gets, not what the caller passed. `likeLivestream(1, 2)` becomes `{
 * live_streaming_id: 1, type: 2 }`, and `getRecommended` is given `allergies: []` but expects no
 * such key, since an empty list leaves nothing in the query. A row whose route the back end lacks
 * also needs an entry in `unserved`.
 */
const table: Row[] = [
  // Sign-in
  [() => auth.checkEmail('a+b@example.com'), 'POST auth/email/check', { email: 'a+b@example.com' }],
  [() => auth.sendOTP(account), 'POST auth/send-otp', account],
  [
    () => auth.verifyOTP({ mobile: '65-91234567', otp: '0000' }),
    'POST auth/verify-otp',
    { mobile: '65-91234567', otp: '0000' },
  ],
  [() => auth.login('a', 'b'), 'POST auth/login', { email: 'a', password: 'b' }],
  [
    () => auth.socialLogin('local:x', 'google'),
    'POST auth/oauth',
    { provider: 'google', token: 'local:x' },
  ],
  [() => auth.loginWithApple('apple'), 'POST auth/apple', { apple_id: 'apple', email: '' }],
  [
    () => auth.sendResetPasswordCode('a', 'link'),
    'POST password/forgot',
    { email: 'a', link: 'link' },
  ],
  [() => auth.resetPassword('', 'b'), 'POST password/reset', { token: '', password: 'b' }],
  [
    () => auth.checkLivestreamLogin({ email: 'a', phone: '' }),
    'GET live-streaming/get-ongoing',
    { email: 'a', phone: '' },
  ],
  [() => auth.logout(), 'POST auth/logout', {}],

  // People
  [() => users.getAuthedUserProfile(), 'GET user/me', { blocked: true, blocked_by: true }],
  // One segment that holds slashes; unencoded it would ask for "delete/5".
  [() => users.getOneUser('../delete/5'), 'GET user/../delete/5'],
  [() => users.setUserProfile(1, { name: 'Ana' }), 'POST user/1', { name: 'Ana' }],
  [() => users.checkUserName('ana'), 'POST user/check-name', { user_name: 'ana' }],
  [() => users.blockUser(4), 'GET user/block/4'],
  [() => users.unblockUser(4), 'GET user/un-block/4'],
  [
    () => User.search({ ...search, paginate: true }),
    'GET user/search',
    { ...search, paginate: true },
  ],
  [() => User.getForTagging(search), 'GET user/get-for-tagging', search],
  [() => users.getRecipesByUser(2, page), 'GET user/get-recipes/2', page],
  [() => users.getUserLikesPaginated(2, page), 'GET user/likes-paginated/2', page],
  [() => users.getUserFavoritesPaginated(2, page), 'GET user/favorites-paginated/2', page],
  [() => users.getSavedStoriesPaginated(2, page), 'GET user/review-saves-paginated/2', page],
  [() => users.getUserReviewsPaginated(2, page), 'GET user/reviews-paginated/2', page],
  [() => users.getUserCarousel({ page: 1, type: 2 }), 'GET user-carousel', { page: 1, type: 2 }],
  [() => users.getRecentVersion(), 'GET user/recent-version'],
  [() => users.getActiveUsers(), 'GET user/active-users'],
  [
    () => users.toggleUserInactivity({ active: false }),
    'GET user/active-inactive',
    { active: false },
  ],
  [() => users.updateLastLogin(), 'GET user/update-last-login'],
  [() => users.updateUserLanguage(), 'GET user/update-language'],
  [
    () => users.updateLiveStreamTour(),
    'GET user/update-livestream-flag',
    { has_completed_livestream_tour: true },
  ],

  // Recipes
  [() => recipes.getOneRecipe(5), 'GET recipe/5'],
  [() => recipes.viewRecipe(5), 'POST recipe/5/viewed', {}],
  [() => recipes.uploadRecipe(recipeForm), 'POST recipe/create', recipeForm],
  [() => recipes.updateRecipe(5, recipeForm), 'POST recipe/edit/5', recipeForm],
  [() => recipes.deleteRecipe(5), 'GET recipe/delete/5'],
  [() => recipes.reportRecipe(5, { comment: 'spam' }), 'GET recipe/report/5', { comment: 'spam' }],
  [() => recipes.toggleRecipeLike(5), 'GET recipe-like/toggle', { recipe_id: 5 }],
  [() => recipes.toggleRecipeLike(5, 2), 'GET recipe-like/toggle', { recipe_id: 5, type: 2 }],
  [
    () => posts.createSaved({ user_id: 1, recipe_id: 5 }),
    'POST review/create-saved',
    { user_id: 1, recipe_id: 5 },
  ],
  [() => recipes.getAllRecipe({ meals: [9], count: 8 }), 'GET recipe', { meals: [9], count: 8 }],
  [
    () => recipes.searchRecipe({ meals: [9], count: 8, page: 2 }),
    'GET recipe/search',
    { meals: [9], count: 8, page: 2 },
  ],
  [
    () => Recipe.limitedSearch({ ...search, range: [0, 30] }),
    'GET recipe/limited-search',
    { ...search, range: [0, 30] },
  ],
  [() => Recipe.searchBar(search), 'GET recipe/search-bar', search],
  [() => Recipe.getForTagging(search), 'GET recipe/get-for-tagging', search],
  [() => Recipe.getTimeRange(), 'GET recipe/time-range'],
  [() => Recipe.getFeedFilters(), 'GET recipe/feed-filters'],
  [
    () => recipes.searchFilteredRecipe({ dietaries: [1], cuisines: [1], page: 1 }),
    'GET recipe/get-with-filters',
    { dietaries: [1], cuisines: [1], page: 1 },
  ],
  [
    () => recipes.getCuratedRecipes({ ...page, dietaries: [3] }),
    'GET recipe/curated',
    { ...page, dietaries: [3] },
  ],
  [() => recipes.getCuratedRecipesBySeller(1, page), 'GET recipe/curated/1', page],
  [() => recipes.getSellerRecipes(1, page), 'GET seller/1/recipes', page],
  [() => recipes.getRecipesByProduct(1), 'GET recipe/by-product/1'],
  [
    () => recipes.getShoppableRecipes({ ...page, dietaries: [1], vendor_id: undefined }),
    'GET recipe/shop-recipes',
    { ...page, dietaries: [1] },
  ],
  [
    () => recipes.getRecommended({ allergies: [], dietaries: [1], is_recipe_details: true }),
    'GET recipe/recommended',
    { dietaries: [1], is_recipe_details: true },
  ],
  [
    () => recipes.getSectionRecipes({ section_id: 4, veg_only: 0 }),
    'POST recipe/dynamic-section',
    { section_id: 4, veg_only: 0 },
  ],
  [() => recipes.getVideos(page), 'GET recipe/get-videos', page],
  [() => CookingClass.getAllByPagination(page), 'GET cooking-class', page],
  [() => recipes.getLastViewed(1), 'GET recipe/1/last-viewed'],
  [() => recipes.searchByUser(search), 'GET recipe/search/by-user', search],
  [
    () => recipes.searchSavedRecipes({ ...search, userId: 1 }),
    'GET recipe/search-saved-recipes',
    { ...search, userId: 1 },
  ],
  [
    () => recipes.searchViewedRecipes({ ...search, userId: 1 }),
    'GET recipe/search-viewed-recipes',
    { ...search, userId: 1 },
  ],
  [() => recipes.getOneFeaturedChef(1), 'GET featured-chef/1'],
  [() => recipes.getRecipesByPublisherId(1), 'GET featured-chef/recipes/1'],

  // Comments
  [
    () => recipes.getRecipeComments({ recipe_id: 5, page: 1, paginate: true }),
    'GET recipe-comment/get-by-recipe',
    { recipe_id: 5, page: 1, paginate: true },
  ],
  [
    () => recipes.createRecipeComment({ recipe_id: 5, comment: 'Yum' }),
    'POST recipe-comment/create',
    { recipe_id: 5, comment: 'Yum' },
  ],
  [
    () => recipes.editRecipeComment(1, { comment: 'Yum!' }),
    'POST recipe-comment/edit/1',
    { comment: 'Yum!' },
  ],
  [() => recipes.deleteRecipeComment(1), 'POST recipe-comment/1/delete', {}],
  [() => recipes.reportRecipeComment(2), 'GET recipe-comment/report/2'],
  [
    () => posts.getReviewComments({ review_id: 7, page: 1, paginate: true }),
    'GET review-comment/get-by-review',
    { review_id: 7, page: 1, paginate: true },
  ],
  [
    () => posts.createReviewComment({ review_id: 7, comment: 'Yum' }),
    'POST review-comment/create',
    { review_id: 7, comment: 'Yum' },
  ],
  [
    () => posts.editReviewComment(1, { comment: 'Yum!' }),
    'POST review-comment/edit/1',
    { comment: 'Yum!' },
  ],
  [() => posts.deleteReviewComment(1), 'POST review-comment/1/delete', {}],
  [() => posts.reportReviewComment(2), 'GET review-comment/report/2'],

  // Posts, feed and inbox
  [() => posts.getOneReview(7), 'GET review/7'],
  [() => posts.createSubmission(postForm), 'POST review/create-submission', postForm],
  [() => posts.editReview(7, postForm), 'POST review/edit/7', postForm],
  [() => posts.deleteReview(7), 'GET review/delete/7'],
  [() => posts.reportReview(7, { comment: 'spam' }), 'GET review/report/7', { comment: 'spam' }],
  [
    () => posts.toggleReviewLike({ review_id: 7, type: 2 }),
    'GET review-like/toggle',
    { review_id: 7, type: 2 },
  ],
  [() => posts.toggleReviewSave({ review_id: 7 }), 'GET review-save/toggle', { review_id: 7 }],
  [
    () => Feed.getAllByPagination({ page: 1, paginate: true, includeLiveStream: true }),
    'GET feed',
    { page: 1, paginate: true, includeLiveStream: true },
  ],
  [() => Feed.checkNewFeed(90), 'GET feed/check-new-feed/90'],
  [
    () => recipes.getRecipeCarousel({ page: 1, type: 1 }),
    'GET recipe-carousel',
    { page: 1, type: 1 },
  ],
  [() => posts.getSubmissionCarousel(page), 'GET submission-carousel', page],
  [() => ChallengeCarousel.getAll(page), 'GET challenge-carousel', page],
  [
    () => NotificationLog.getAll({ page: 1, paginate: true }),
    'GET notification-log',
    { page: 1, paginate: true },
  ],
  [() => NotificationLog.isUnread(), 'GET notification-log/is-unread'],
  [() => NotificationLog.markRead(1), 'GET notification-log/read/1'],
  [() => NotificationLog.markAllAsRead(), 'GET notification-log/read-all'],

  // Tags and search
  [() => Meal.getAll(), 'GET meal'],
  [() => Cuisine.getAll(), 'GET cuisine'],
  [() => Equipment.getAll(), 'GET equipment'],
  [() => tags.getMealsQuery({ query: '' }), 'GET meal/search', { query: '' }],
  [() => tags.getCuisinesQuery({ query: 'a' }), 'GET cuisine/search', { query: 'a' }],
  [() => tags.getEquipmentQuery({ query: 'a' }), 'GET equipment/search', { query: 'a' }],
  [() => tags.getFeelingsQuery({ query: 'a' }), 'GET feeling/search', { query: 'a' }],
  [() => tags.getOccasionQuery({ query: 'a' }), 'GET occasion/search', { query: 'a' }],
  [
    () => tags.getCommonIngredientQuery({ query: 'a' }),
    'GET common-ingredient/search',
    { query: 'a' },
  ],
  [() => Dietary.getDietsAllergies(), 'GET dietary/get-both'],
  [() => Occasion.getOne(14), 'GET occasion/14'],
  [() => Occasion.getDisplayCategories(), 'GET occasion/display-categories'],
  [() => Occasion.getBabyAndMe(), 'GET occasion/baby-and-me'],
  [() => tags.getUniteByQuery({ query: '' }), 'GET serving-units', { query: '' }],
  [() => tags.getAllIngredient(), 'GET ingredient'],
  [() => tags.getOneIngredient(7), 'GET ingredient/7'],
  [() => tags.getIngredientsByQuery(search), 'GET ingredient/search', search],
  [() => SearchLog.getRecentHistory(), 'GET search-log/history'],
  [() => SearchLog.getPopular(), 'GET search-log/popular'],
  [() => SearchLog.deleteOneQuery(1), 'GET search-log/delete/1'],
  [() => SearchLog.deleteRecentHistory(), 'GET search-log/delete'],

  // Shopping and brands
  [() => ShoppingItem.getAll(), 'GET shopping-item'],
  [() => ShoppingItem.getAll({ show_recent: true }), 'GET shopping-item', { show_recent: true }],
  [
    () =>
      ShoppingItem.createOne({
        user_id: 1,
        ingredient: null,
        ingredient_id: 20,
        category: null,
        category_id: '17',
        is_checked: false,
        description: null,
      }),
    'POST shopping-item/create',
    {
      user_id: 1,
      ingredient: null,
      ingredient_id: 20,
      category: null,
      category_id: '17',
      is_checked: false,
      description: null,
    },
  ],
  [
    () => ShoppingItem.updateOne(1, { is_checked: true }),
    'POST shopping-item/1',
    { is_checked: true },
  ],
  [() => ShoppingItem.deleteOne(1), 'POST shopping-item/1/delete', {}],
  [
    () => ShoppingItem.toggleAll({ checked: true }),
    'POST shopping-item/toggle-all',
    { checked: true },
  ],
  [() => ShoppingItem.deleteAll(), 'POST shopping-item/delete-all', {}],
  [() => groceries.getMyList(), 'GET my-list/user'],
  [
    () => groceries.saveRecipeToList({ recipe_id: 5, ingredients: [] }),
    'POST my-list/create',
    { recipe_id: 5, ingredients: [] },
  ],
  [() => groceries.markAsBought(1), 'GET my-list/bought/1'],
  [() => groceries.deleteOneRecipe(1), 'POST my-list/1/delete', {}],
  [
    () => Seller.getAllPaginated({ page: 1, paginate: true, veg_only: 0 }),
    'GET seller/paginate',
    { page: 1, paginate: true, veg_only: 0 },
  ],
  [() => Seller.getRecommended(search), 'GET seller/recommended', search],
  [() => Seller.getOne(1), 'GET seller/1'],
  [
    () => Product.getAllByPagination({ page: 1, seller_id: 1 }),
    'GET product',
    { page: 1, seller_id: 1 },
  ],
  [() => Product.getHowToUse(page), 'GET product/how-to-use', page],
  [() => Product.getOne(1), 'GET product/1'],
  [() => Banner.getByLocation(2), 'GET banner/filter/2'],

  // Challenges and events
  [() => Challenge.getDynamicFilter(), 'GET challenge/challenge-filter'],
  [
    () => Challenge.getByStatusOrCategory({ id: 1, name: 'Trending', type: 'status', page: 1 }),
    'GET challenge/by-status-or-category',
    { id: 1, name: 'Trending', type: 'status', page: 1 },
  ],
  [() => Challenge.getOne(1), 'GET challenge/1'],
  [
    () => Challenge.getOneByHashtag({ hashtag: '#Baking' }),
    'GET challenge/get-one-by-hashtag',
    { hashtag: '#Baking' },
  ],
  [() => Challenge.viewed(1), 'GET challenge/viewed/1'],
  [() => Challenge.getSubmissionsPaginated(1, page), 'GET challenge/submissions-paginated/1', page],
  [() => Challenge.getRankSubmissions(1, page), 'GET challenge/rank-submissions/1', page],
  [() => Challenge.getUsers({ challenge_id: 1 }), 'GET challenge/users', { challenge_id: 1 }],
  [() => Challenge.getRecipeInspirations(1), 'GET challenge/recipes/1'],
  [() => Challenge.getSuggested({ query: '' }), 'GET challenge/suggested', { query: '' }],
  [() => Challenge.search(search), 'GET challenge/search', search],
  [() => Challenge.getForTagging(search), 'GET challenge/get-for-tagging', search],
  [() => Event.getEventTabs(), 'GET event/tabs'],
  [
    () => Event.getByCategory({ category: 'Baking', page: 1 }),
    'GET event/by-category',
    { category: 'Baking', page: 1 },
  ],
  [
    () => Event.getByStatus({ status: 'Upcoming', page: 1 }),
    'GET event/by-status',
    { status: 'Upcoming', page: 1 },
  ],
  [() => Event.getAllEvents(search), 'GET event', search],
  [() => Event.getOne(1), 'GET event/1'],
  [() => Event.viewed(1), 'GET event/viewed/1'],
  [() => Event.toggleInterest({ event_id: 1 }), 'GET event/toggle-interest', { event_id: 1 }],

  // Live cooking
  [() => livestreams.getAllLiveStreaming({ status: 2 }), 'GET live-streaming', { status: 2 }],
  [() => livestreams.getOneLiveStream(3), 'GET live-streaming/3'],
  [
    () => livestreams.searchLivestream({ query: '', page: 1, withReplay: true }),
    'GET live-streaming/search',
    { query: '', page: 1, withReplay: true },
  ],
  [
    () => livestreams.getUserLivestream(1, { past: true, page: 1 }),
    'GET live-streaming/by-user/1',
    { past: true, page: 1 },
  ],
  [() => livestreams.createOneLiveStream(livestreamForm), 'POST live-streaming', livestreamForm],
  [() => livestreams.updateOneLiveStream(3, { status: 3 }), 'POST live-streaming/3', { status: 3 }],
  [() => livestreams.deleteLivestream(3), 'GET live-streaming/delete/3'],
  [
    () => livestreams.reportLivestream(1, { comment: 'spam' }),
    'GET live-streaming/1/report',
    { comment: 'spam' },
  ],
  [
    () => livestreams.generateToken({ role: 2, channelName: 'soup' }),
    'GET live-streaming/generate-token',
    { role: 2, channelName: 'soup' },
  ],
  [() => livestreams.getUsers(1), 'GET live-streaming/1/get-users'],
  [() => livestreams.removeUser(1, 'abc'), 'GET live-streaming/1/remove-users', { token: 'abc' }],
  [() => livestreams.increaseHighestViews(6), 'GET live-streaming/increament-views/6'],
  [() => livestreams.addReaction(1), 'GET live-streaming/increament-reactions/1'],
  [() => livestreams.updateLivestreamPing(1), 'GET live-streaming/update-ping/1'],
  [() => livestreams.closeAllByUser(), 'GET live-streaming/close-by-user'],
  [
    () => livestreams.likeLivestream(1, 2),
    'GET live-streaming-like/toggle',
    { live_streaming_id: 1, type: 2 },
  ],
  [
    () => livestreams.getAllMessages(1, { page: 1, comments: false }),
    'GET live-chat/live-stream/1',
    { page: 1, comments: false },
  ],
  [
    () => livestreams.createMessage({ user_id: 1, live_streaming_id: 1, message: 'Hi' }),
    'POST live-chat',
    { user_id: 1, live_streaming_id: 1, message: 'Hi' },
  ],
  [() => livestreams.deleteLiveChatMessage(1), 'GET live-chat/delete/1'],
  [() => livestreams.reportMessage(2), 'GET live-chat/report/2'],
  [
    () => FileUpload.getUploadURL({ extention: 'jpg', contentType: 'image/jpg' }),
    'GET upload/get-upload-url',
    { extention: 'jpg', contentType: 'image/jpg' },
  ],

  // Methods that all classes have
  [() => new Event({ name: 'Fair' }).save(), 'POST event/create', { name: 'Fair' }],
  [() => new Event({ id: 5 }, true).save(), 'POST event/5', { id: 5 }],
  [() => new Event({ id: 5 }, true).delete(), 'POST event/5/delete', {}],
  [() => Event.getFillableAttributes(), 'GET attributes/fillable/event'],

  // Group chat
  [() => groupChat.getUserRooms(), 'GET v1/gc/users/joined-rooms'],
  [
    () => groupChat.getJoinnableRooms(1, 10),
    'GET v1/gc/users/joinable-rooms',
    { page: 1, perPage: 10, sortBy: '' },
  ],
  [() => groupChat.getGroupPublicInfo('101'), 'GET v1/gc/rooms/101'],
  [() => groupChat.getRoomDetails('12'), 'GET v1/gc/users/rooms/12'],
  [
    () =>
      groupChat.createGroup({ name: 'a', description: [], picture: '', members: [], purposes: [] }),
    'POST v1/gc/rooms',
    { name: 'a', description: [], picture: '', members: [], purposes: [] },
  ],
  [
    () => groupChat.requestJoinRoom('102', { ext: 65, number: 91234567 }),
    'POST v1/gc/rooms/request',
    { roomId: '102', waNumber: { ext: 65, number: 91234567 } },
  ],
  [
    () => groupChat.getRequestMembers('12', 1, 10),
    'GET v1/gc/users/rooms/12/requests',
    { page: 1, perPage: 10 },
  ],
  [() => groupChat.acceptJoinRequest('12', '9'), 'POST v1/gc/rooms/12/accept', { memberId: '9' }],
  [
    () => groupChat.rejectJoinRequest('12', '9', 'full'),
    'POST v1/gc/rooms/12/reject',
    { memberId: '9', reason: 'full' },
  ],
  [
    () => groupChat.getRoomMembers('12', 1, 10),
    'GET v1/gc/rooms/12/members',
    { page: 1, perPage: 10, sortBy: '' },
  ],
  [
    () => groupChat.fetchOnboardMembers('12', 1, 10, 'group', false),
    'GET v1/gc/rooms/12/members/onboard',
    { page: 1, perPage: 10, type: 'group', typeExists: false },
  ],
  [
    () => groupChat.fetchAddMembers('12', 1, 15, 'a&b'),
    'GET v1/gc/rooms/12/search-users',
    { page: 1, perPage: 15, query: 'a&b' },
  ],
  [
    () => groupChat.addRoomMembers('12', []),
    'POST v1/gc/rooms/members/add',
    { roomId: '12', members: [] },
  ],
  [
    () => groupChat.removeMember('12', '9'),
    'POST v1/gc/rooms/remove-member',
    { roomId: '12', memberId: '9' },
  ],
  [
    () => groupChat.assignAdmin('12', '9'),
    'POST v1/gc/rooms/admin/assign',
    { roomId: '12', memberId: '9' },
  ],
  [
    () => groupChat.removeAdmin('12', '9'),
    'POST v1/gc/rooms/admin/remove',
    { roomId: '12', memberId: '9' },
  ],
  [
    () => groupChat.getRoomMessages('12', 1, 25),
    'GET v1/gc/rooms/12/messages',
    { page: 1, perPage: 25 },
  ],
  [
    () =>
      groupChat.createRoomMessage({
        roomId: '12',
        contents: [{ type: 'text', meta: { caption: 'Hi' }, tags: [] }],
      }),
    'POST v1/gc/rooms/messages',
    { roomId: '12', contents: [{ type: 'text', meta: { caption: 'Hi' }, tags: [] }] },
  ],
  [
    () => groupChat.deleteMessage('12', '1', 'everyone'),
    'DELETE v1/gc/rooms/messages',
    { roomId: '12', messageId: '1', for: 'everyone' },
  ],
  [() => groupChat.fetchPinnedMessages('12'), 'GET v1/gc/rooms/12/messages/pinned'],
  [
    () => groupChat.pinMessage('12', '1'),
    'POST v1/gc/rooms/messages/pin',
    { roomId: '12', messageId: '1' },
  ],
  [
    () => groupChat.unpinMessage('12', '1'),
    'POST v1/gc/rooms/messages/unpin',
    { roomId: '12', messageId: '1' },
  ],
  [() => groupChat.updateLastSeen('12'), 'POST v1/gc/users/last-read', { roomId: '12' }],
  [
    () => groupChat.updateMemberOnboarding('41', ['Cook']),
    'POST v1/gc/users/rooms/41/onboard',
    { purposes: ['Cook'] },
  ],
];

/**
 * Calls that the local back end doesn't have, because no screen uses them. The first has no valid
 * id.
 */
const unserved = [
  'GET user/../delete/5',
  'GET recipe/get-videos',
  'GET cooking-class',
  'POST event/create',
  'POST event/5',
  'POST event/5/delete',
  'GET attributes/fillable/event',
];

// All rows share one test because the log is one list: it is filled by the whole table, read once,
// and then checked twice. The check for unknown routes runs first, so a mistyped path is reported
// by name before the long comparison of all requests.
test('every call reaches the server as it must', async () => {
  // Awaiting each call before starting the next keeps the log in table order; run in parallel,
  // requests could arrive in any order. Rejections are swallowed because only the request matters
  // here, and those without a route are expected to fail. A call that rejects before it sends
  // anything isn't hidden by this: its entry is missing from the log, and the last comparison
  // fails. An error thrown before a promise is returned isn't caught and ends the test.
  for (const [call] of table) await call().catch(() => undefined);

  // Has to come after the loop, when all calls have been logged. The log may contain the table's
  // requests and nothing else: anything sent earlier by a setup step, or this read itself, would
  // add an entry and break the comparison of the full lists.
  const { data: log } = await levers.get<Logged[]>('requests');
  // Filtering keeps order and repeats, so a route that is missing and called by two rows would
  // appear twice.
  const unknown = log.filter(({ exists }) => !exists);
  // An exact match in both directions. A route that the back end gains must leave `unserved`, and
  // a new row without a route must be added there at the place its row has in the table:
  // `recipe/get-videos` stands before `cooking-class` because its row does. Queries and bodies
  // play no part, so `GET recipe/get-videos` is listed without its page.
  expect(unknown.map(({ method, path }) => `${method} ${path}`)).toEqual(unserved);
  // Both sides are reduced to pairs of request and data. `toggleRecipeLike(5, 2)` is logged as
  // GET, `recipe-like/toggle` and a query, giving ['GET recipe-like/toggle', { recipe_id: 5, type:
  // 2 }], the same as its row. `deleteMessage` is a DELETE, so its body is taken. Rows without
  // data stand for `{}`, which means `GET recipe/5` fails if any query parameter is added to it.
  // Lists of different length never match, so missing and surplus requests show up here.
  expect(
    log.map(({ method, path, query, body }) => [
      `${method} ${path}`,
      method === 'GET' ? query : body,
    ])
  ).toEqual(table.map(([, request, data]) => [request, data ?? {}]));
});
