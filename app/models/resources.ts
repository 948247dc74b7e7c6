/**
 * Every resource of the back end and what can be asked of it. To add a call, add its line here:
 * the class, its types and its path follow from it.
 *
 * Paths are below the resource's own ("recipe/…"); one that begins with "/" stands for itself.
 * Many calls that change data are GETs; the server wants them so.
 */
import type { LivestreamStatus } from '@/utils/livestreamStatus';

import { get, post, type Empty, type Id, type Operations } from './operation';
import type * as R from './records';

/**
 * Pairs a resource's calls with the type of the record it deals in. T shows up just in the
 * optional record field, so that other types can infer it from a resource. If the body didn't use
 * T, TypeScript would treat Resource<R.User, Ops> and Resource<R.Tag, Ops> as the same type. Ops
 * keeps the exact call names and signatures instead of widening them to Operations.
 */
interface Resource<T, Ops extends Operations> {
  operations: Ops;
  /** Carries the record's type only; never set. */
  record?: T;
}

/**
 * Split in two calls because TypeScript can't take one type argument by hand and infer the next.
 * The first call fixes T, the second infers Ops from its object: resource<Token>()({ logout:
 * post('logout') }) has T = Token and Ops = { logout: … }. In a single call, naming T alone would
 * set Ops to its default and lose the call names.
 */
function resource<T>() {
  // With no argument, as in resource<object>()(), Ops falls back to a type without keys. The cast
  // is needed because {} can't be shown to fit an arbitrary Ops; it holds as long as Ops is
  // inferred and not written out. The object passed in is kept by reference, so the seven
  // resources built from tags share one operations object, and a change to it at run time would
  // reach all seven.
  return <Ops extends Operations = Record<never, never>>(
    operations = {} as Ops
  ): Resource<T, Ops> => ({ operations });
}

interface PageQuery {
  page: number;
}
interface TextQuery {
  query: string;
}
/**
 * Needs both the text and the page: { query: 'soup', page: 1 } fits, { query: 'soup' } doesn't. An
 * empty text satisfies the type, so it is up to the caller whether to send one.
 */
interface SearchQuery extends PageQuery, TextQuery {
  paginate?: boolean;
}
/** One list kind at a time, with one id. */
export type ListKind = 'meals' | 'occasions' | 'cuisines' | 'equipment' | 'dietaries' | 'allergies';
/**
 * Built from ListKind, so a kind added there becomes a key here too. The rule of one kind with one
 * id is the caller's to keep: { meals: [3] } follows it, but { meals: [3, 4], cuisines: [5] }
 * compiles as well. Undefined is accepted as a value, so a caller can write { meals: ids } without
 * first checking that ids is set.
 */
type ListQuery = { [Kind in ListKind]?: number[] | undefined };
/**
 * The optional second argument when a recipe, a post or a live stream is reported. Leaving it out
 * is allowed, but an object without comment isn't.
 */
interface Reason {
  comment: string;
}
/**
 * Serves three roles: the reply of the calls that sign in, the record type of Auth, and the query
 * of LiveStreaming.removeUsers. A required field added for one of them would be required in the
 * others too.
 */
interface Token {
  token: string;
}
/**
 * Both fields are optional, so {} compiles and the caller has to see that one is filled. verifyOTP
 * takes the same two with otp added, so an object that was passed to sendOTP can be spread into
 * it.
 */
interface SignInAddress {
  email?: string | undefined;
  mobile?: string | undefined;
}
/**
 * The reply to both block and unBlock. The name blocked_by occurs on two levels: the outer one is
 * a wrapper, so the values are read as reply.blocked_by.blocked and reply.blocked_by.blocked_by.
 */
interface BlockLists {
  blocked_by: Pick<R.OwnUser, 'blocked' | 'blocked_by'>;
}
/**
 * A caller sends just the fields it changes, for example { name: 'Ann' }. The names are picked
 * from R.OwnUser, so one that is renamed or dropped there fails to compile here. A new editable
 * field has to be added to this list before an object literal may contain it. User.updateOne
 * replies with one of three shapes, which have to be told apart before their fields are read.
 */
export type OwnUserFields = Partial<
  Pick<
    R.OwnUser,
    | 'avatar'
    | 'name'
    | 'user_name'
    | 'address'
    | 'description'
    | 'gc_onboarding_day'
    | 'onboarding_data'
    | 'subscribed_to_topic'
    | 'device_type'
    | 'device_id'
  >
>;
/**
 * Shared by Review.createSubmission and Review.editReview, so an edit sends the whole form and not
 * just its changes. The keys without a question mark have to be there each time.
 */
interface PostForm {
  id?: number | null;
  title: string;
  comment: string;
  photos: R.Json<R.Address[]>;
  /**
   * Null stands for no video and has to be written out, since the key isn't optional. The type
   * doesn't tie it to video_thumbnail: either can be null while the other is set.
   */
  video: R.Address | null;
  video_thumbnail: R.Address | null;
  type?: 1 | 2 | null;
  recipe_id?: number | null;
  /**
   * The literal type lets through 0 or nothing; a variable typed as number doesn't fit.
   */
  rate?: 0;
  user_id?: number;
}
export type LivestreamForm = Pick<R.Livestream, 'title' | 'thumbnail' | 'products' | 'start_date'>;
/**
 * The fields of the form, which createOne takes as a whole, turn optional here, so updateOne can
 * carry a single change such as { status: LivestreamStatus.ended }.
 */
export interface LivestreamChange extends Partial<LivestreamForm> {
  type?: R.Livestream['type'];
  /**
   * An update can set these two states and no others. typeof works on LivestreamStatus though it
   * is imported as a type, because the compiler alone evaluates it and no import is left at run
   * time.
   */
  status?: typeof LivestreamStatus.live | typeof LivestreamStatus.ended;
  duration?: number;
  caption?: string;
  publishToFeed?: boolean;
}
/**
 * category_id is declared apart from the picked fields because this call wants a text for the
 * missing category, where MyListForm wants a number: '17' doesn't fit there. If category_id were
 * also picked from the record, this declaration would have to be assignable to the record's type
 * or the interface wouldn't compile.
 */
interface ShoppingItemForm extends Pick<
  R.ShoppingItem,
  'user_id' | 'ingredient' | 'ingredient_id' | 'category' | 'is_checked' | 'description'
> {
  /** The text "17" where the ingredient has no category. */
  category_id: number | '17';
}
/**
 * Sends the ingredients of one recipe in a single call. recipe_id stands at the top and again in
 * each row, and nothing in the type links them: for recipe 5 with two ingredients, the caller
 * writes 5 three times. An empty ingredients array compiles.
 */
interface MyListForm {
  recipe_id: number;
  ingredients: {
    recipe_id: number;
    user_id: number;
    ingredient_id: number;
    /** The number 17 where the ingredient has no category. */
    category_id: number;
    /**
     * Rows go in unchecked. In `const row = { is_checked: false }` the field widens to boolean,
     * and the row no longer fits unless it is typed or marked as const.
     */
    is_checked: false;
    description: string;
  }[];
}
/**
 * The reply of FileUpload.getUploadURL. The ticket is asked for first, then the bytes go to url,
 * and what is kept afterwards is the root plus filename, for example root + 'a1.jpg'. url is not
 * the address to store.
 */
export interface UploadTicket {
  /** Where the file's bytes are sent with PUT. */
  url: R.Address;
  /** The stored address is the asset store's root followed by this. */
  filename: string;
}

/** What is searched by text for recipes to be filed under. */
const tags = { getByQuery: get<[query?: TextQuery], R.Tag[]>('search') };

/**
 * Left without a type annotation so that the exact keys and signatures are inferred; a wide one
 * such as Record<string, …> would hide them. Each tuple is a call's argument list, and its labels
 * are gone at run time. Where plain strings have to become named fields, the second argument names
 * them in the same order: resetPassword('A1', 'new') pairs token with 'A1' and password with
 * 'new', and swapping the two names would swap the values without a type error. The path '' adds
 * nothing to the resource's own.
 */
export const resources = {
  // Accounts and people
  Auth: resource<Token>()({
    login: post<[email: string, password: string], Token>('login', ['email', 'password']),
    loginWithApple: post<[appleId: string, email?: string], Token>('apple', ['apple_id', 'email']),
    socialLogin: post<[provider: 'google' | 'facebook', token: string], Token>('oauth', [
      'provider',
      'token',
    ]),
    sendOTP: post<[to: SignInAddress], { time_remaining: number }>('send-otp'),
    verifyOTP: post<[code: SignInAddress & { otp: string }], Token>('verify-otp'),
    checkEmail: post<
      [email: string],
      { exists: boolean; sources: ('email' | 'google' | 'facebook' | 'apple')[] }
    >('email/check', ['email']),
    logout: post('logout'),
    sendResetPasswordCode:
      post<[request: { email: string; link: string | undefined }]>('/password/forgot'),
    resetPassword: post<[code: string, password: string]>('/password/reset', ['token', 'password']),
  }),
  User: resource<R.User>()({
    me: get<[query: { blocked: true; blocked_by: true }], R.OwnUser>('me'),
    getOne: get<[id: Id], R.User | Empty>(':id'),
    updateOne: post<[id: Id, fields: OwnUserFields], R.OwnUser | R.NameReply | Empty>(':id'),
    checkUserName: post<[name: { user_name: string }], R.NameReply>('check-name'),
    block: get<[id: Id, query?: object], BlockLists>('block/:id'),
    unBlock: get<[id: Id, query?: object], BlockLists>('un-block/:id'),
    getForTagging: get<[query: SearchQuery], R.Paged<R.User>>('get-for-tagging'),
    search: get<[query: SearchQuery], R.Paged<R.User>>('search'),
    getRecipesByUser: get<[id: Id, query?: PageQuery], R.Paged<R.Recipe>>('get-recipes/:id'),
    getLikesPaginated: get<
      [id: Id, query?: PageQuery],
      R.Paged<{ id: number; recipe: R.Recipe | null }>
    >('likes-paginated/:id'),
    getFavoritesPaginated: get<
      [id: Id, query?: PageQuery],
      R.Paged<{ id: number; recipe: R.Recipe | null }>
    >('favorites-paginated/:id'),
    getReviewSavesPaginated: get<
      [id: Id, query?: PageQuery],
      R.Paged<{ id: number; review: R.Post | null }>
    >('review-saves-paginated/:id'),
    getReviewsPaginated: get<[id: Id, query?: PageQuery], R.Paged<R.Post>>('reviews-paginated/:id'),
    getRecentVersion: get<[], R.RecentVersion>('recent-version'),
    getActiveUsers: get<[], number>('active-users'),
    makeActiveInactive: get<[query: { active: boolean }]>('active-inactive'),
    updateLastLogin: get('update-last-login'),
    updateLanguage: get<[query?: object]>('update-language'),
    updateLiveStreamTourFlag:
      get<[query: { has_completed_livestream_tour: true }]>('update-livestream-flag'),
  }),
  UserCarousel: resource<R.CarouselUser>()({
    getAll: get<[query: PageQuery & { type: 1 | 2 }], R.Paged<R.CarouselUser>>(''),
  }),
  FeaturedChef: resource<R.FeaturedCook>()({
    getRecipesByPublisherId: get<[publisherId: Id, query?: object], R.Recipe[]>('recipes/:id'),
  }),

  // Recipes and what they are filed under
  Recipe: resource<R.Recipe>()({
    getAll: get<[query: ListQuery & { count?: number }], R.Recipe[]>(''),
    search: get<[query: ListQuery & PageQuery & { count?: number }], R.Paged<R.Recipe>>('search'),
    searchBar: get<[query: SearchQuery & { range?: number[] }], R.Paged<R.Recipe>>('search-bar'),
    limitedSearch: get<[query: SearchQuery & { range?: number[] }], R.Paged<R.Recipe>>(
      'limited-search'
    ),
    getForTagging: get<[query: SearchQuery], R.Paged<R.Recipe>>('get-for-tagging'),
    getWithFilters: get<[query: ListQuery & PageQuery], R.Paged<R.Recipe>>('get-with-filters'),
    getFeedFilters: get<[], R.RecipeFilter[]>('feed-filters'),
    getCuratedRecipes: get<[query: PageQuery & ListQuery], R.Paged<R.Recipe>>('curated'),
    getCuratedRecipesBySeller: get<[sellerId: Id, query?: PageQuery], R.Paged<R.Recipe>>(
      'curated/:id'
    ),
    getRecipesByProduct: get<
      [productId: Id, query?: PageQuery & { paginate?: boolean }],
      R.Paged<R.Recipe>
    >('by-product/:id'),
    getShoppableRecipes: get<
      [query: PageQuery & ListQuery & { vendor_id?: number | undefined }],
      R.Paged<R.Recipe>
    >('shop-recipes'),
    getRecommended: get<[query: object], R.Recipe[]>('recommended'),
    getSectionRecipes: post<
      [section: { section_id: number; veg_only: 0 | 1 }],
      { title?: string; recipes?: R.Recipe[] }
    >('dynamic-section'),
    getVideos: get<[query: PageQuery], R.Paged<R.Recipe>>('get-videos'),
    getTimeRange: get<[], { max: number }>('time-range'),
    getLastViewed: get<[userId: Id], R.Recipe[]>(':id/last-viewed'),
    searchByUser: get<[query: SearchQuery], R.Paged<R.Recipe>>('search/by-user'),
    searchViewedRecipes: get<[query: SearchQuery & { userId: Id }], R.Paged<R.Recipe>>(
      'search-viewed-recipes'
    ),
    searchSavedRecipes: get<[query: SearchQuery & { userId: Id }], R.Paged<R.Recipe>>(
      'search-saved-recipes'
    ),
    viewed: post<[id: Id]>(':id/viewed'),
    createRecipe: post<[form: R.RecipeForm], R.Recipe>('create'),
    updateRecipe: post<[id: Id, form: R.RecipeForm], R.Recipe>('edit/:id'),
    deleteRecipe: get<[id: Id]>('delete/:id'),
    reportRecipe: get<[id: Id, reason?: Reason]>('report/:id'),
  }),
  RecipeLike: resource<R.Recipe>()({
    toggleLike: get<
      [query: { recipe_id: Id; type?: R.Reaction | undefined }],
      Pick<R.Recipe, 'id' | 'is_liked' | 'likes' | 'recipe_likes'>
    >('toggle'),
  }),
  RecipeComment: resource<R.Comment>()({
    getByRecipe: get<
      [query: PageQuery & { recipe_id: Id; paginate?: boolean }],
      R.Paged<R.Comment>
    >('get-by-recipe'),
    createOne: post<[comment: { recipe_id: Id; comment: string }], R.Comment>('create'),
    updateComment: post<[id: Id, comment: { comment: string }], R.Comment>('edit/:id'),
    report: get<[id: Id, query?: object]>('report/:id'),
  }),
  RecipeCarousel: resource<R.Recipe>()({
    getAll: get<
      [query: PageQuery & { type: 1 | 2 }],
      { recipes: R.Paged<R.Recipe>; created_at: R.Time; category: string; category_id: number }
    >(''),
  }),
  Ingredient: resource<R.Ingredient>()({
    getByQuery: get<[query: SearchQuery], R.Paged<R.Ingredient>>('search'),
    getServingUnits: get<[query?: TextQuery], string[]>('/serving-units'),
  }),
  CommonIngredient: resource<R.Tag>()({ search: get<[query?: TextQuery], R.Tag[]>('search') }),
  Equipment: resource<R.Tag>()(tags),
  Feeling: resource<R.Tag>()(tags),
  Cuisine: resource<R.Tag>()(tags),
  Meal: resource<R.Tag>()(tags),
  Allergy: resource<R.Tag>()(tags),
  Goal: resource<R.Tag>()(tags),
  Method: resource<R.Tag>()(tags),
  Occasion: resource<R.Occasion>()({
    getByQuery: get<[query?: TextQuery], R.Tag[]>('search'),
    getDisplayCategories: get<[], R.Occasion[]>('display-categories'),
    getBabyAndMe: get<[], R.Occasion[]>('baby-and-me'),
  }),
  Dietary: resource<R.Diet>()({ getDietsAllergies: get<[], R.Diet[]>('get-both') }),
  SearchLog: resource<R.SearchLog>()({
    getPopular: get<[query?: object], R.SearchLog[]>('popular'),
    getRecentHistory: get<[query?: object], R.SearchLog[]>('history'),
    deleteRecentHistory: get<[query?: object]>('delete'),
    deleteOneQuery: get<[id: Id, query?: object]>('delete/:id'),
  }),
  CookingClass: resource<object>()({
    getAllByPagination: get<[query?: PageQuery], R.Paged<object>>(''),
  }),

  // Posts, the feed and the inbox
  Review: resource<R.Post>()({
    createSubmission: post<[form: PostForm], R.Post>('create-submission'),
    editReview: post<[id: Id, form: PostForm], R.Post>('edit/:id'),
    deleteReview: get<[id: Id]>('delete/:id'),
    report: get<[id: Id, reason?: Reason]>('report/:id'),
    // Saves a recipe, though it lives under the posts.
    createSaved: post<[save: { user_id: number; recipe_id: Id }]>('create-saved'),
  }),
  ReviewLike: resource<R.Post>()({
    toggleLike: get<
      [query: { review_id: Id; type?: R.Reaction | undefined }],
      Pick<R.Post, 'id' | 'liked' | 'likes' | 'review_likes'>
    >('toggle'),
  }),
  ReviewSave: resource<R.Post>()({ toggleSave: get<[query: { review_id: Id }]>('toggle') }),
  ReviewComment: resource<R.Comment>()({
    getByReview: get<
      [query: PageQuery & { review_id: Id; paginate?: boolean }],
      R.Paged<R.Comment>
    >('get-by-review'),
    createOne: post<[comment: { review_id: Id; comment: string }], R.Comment>('create'),
    updateComment: post<[id: Id, comment: { comment: string }], R.Comment>('edit/:id'),
    report: get<[id: Id, query?: object]>('report/:id'),
  }),
  SubmissionCarousel: resource<object>()({
    getAll: get<[query: PageQuery], { recipes: R.Recipe[]; reviews: R.Post[]; created_at: R.Time }>(
      ''
    ),
  }),
  Feed: resource<R.FeedRow>()({
    getAllByPagination: get<
      [query: PageQuery & { paginate: true; includeLiveStream?: true; filter?: 'recipes' }],
      R.Paged<R.FeedRow>
    >(''),
    checkNewFeed: get<[id: Id], number>('check-new-feed/:id'),
  }),
  NotificationLog: resource<R.Notification>()({
    getAll: get<[query: PageQuery & { paginate: true }], R.Paged<R.Notification>>(''),
    isUnread: get<[query?: object], boolean>('is-unread'),
    markRead: get<[id: Id, query?: object]>('read/:id'),
    markAllAsRead: get<[query?: object]>('read-all'),
  }),

  // Challenges, events and live cooking
  Challenge: resource<R.Challenge>()({
    getOneByHashtag: get<[query: { hashtag: string }], R.Challenge>('get-one-by-hashtag'),
    viewed: get<[id: Id]>('viewed/:id'),
    getSubmissionsPaginated: get<[id: Id, query: PageQuery], R.Paged<R.Submission>>(
      'submissions-paginated/:id'
    ),
    getRankSubmissions: get<[id: Id, query?: PageQuery], R.Paged<R.Winner>>('rank-submissions/:id'),
    getDynamicFilter: get<[query?: object], R.ChallengeTab[]>('challenge-filter'),
    getByStatusOrCategory: get<[tab: R.ChallengeTab & PageQuery], R.Paged<R.Challenge>>(
      'by-status-or-category'
    ),
    getUsers: get<[query: { challenge_id: Id }], R.Person[]>('users'),
    getRecipeInspirations: get<[id: Id, query?: object], R.Recipe[]>('recipes/:id'),
    getSuggested: get<[query: TextQuery], R.Challenge[]>('suggested'),
    search: get<[query: SearchQuery], R.Paged<R.Challenge>>('search'),
    getForTagging: get<[query: SearchQuery & { type?: string }], R.Paged<R.Challenge>>(
      'get-for-tagging'
    ),
  }),
  ChallengeCarousel: resource<R.Challenge>()({
    getAll: get<[query: PageQuery], R.Paged<R.Challenge>>(''),
  }),
  Event: resource<R.Event>()({
    getEventTabs: get<[query?: object], R.EventTab[]>('tabs'),
    getByCategory: get<[query: PageQuery & { category: string }], R.Paged<R.Event>>('by-category'),
    getByStatus: get<[query: PageQuery & { status: string }], R.Paged<R.Event>>('by-status'),
    getAllEvents: get<[query: SearchQuery], R.Paged<R.Event>>(''),
    toggleInterest: get<[query: { event_id: Id }]>('toggle-interest'),
    viewed: get<[id: Id, query?: object]>('viewed/:id'),
  }),
  LiveStreaming: resource<R.Livestream>()({
    getAll: get<[query: { status: typeof LivestreamStatus.live }], R.Livestream[]>(''),
    getOne: get<[id: Id], R.Livestream | Empty>(':id'),
    getByUser: get<
      [userId: Id, query?: { past?: true; upcoming?: true; page?: number }],
      R.Livestream[]
    >('by-user/:id'),
    search: get<[query: SearchQuery & { withReplay: true }], R.Paged<R.Livestream>>('search'),
    getOngoingLiveStreams: get<[account: { email?: string; phone?: string }], R.Livestream[]>(
      'get-ongoing'
    ),
    createOne: post<[form: LivestreamForm], R.Livestream>(''),
    updateOne: post<[id: Id, fields: LivestreamChange], R.Livestream>(':id'),
    delete: get<[id: Id]>('delete/:id'),
    report: get<[id: Id, reason?: Reason]>(':id/report'),
    generateToken: get<[query: { role: 2; channelName: string }], { token: string; uid: number }>(
      'generate-token'
    ),
    getUsers: get<[id: Id, query?: object], R.Viewer[]>(':id/get-users'),
    removeUsers: get<[id: Id, query: Token]>(':id/remove-users'),
    increaseHighestViews: get<[id: Id, query?: object], R.Livestream>('increament-views/:id'),
    addReaction: get<[id: Id, query?: object]>('increament-reactions/:id'),
    updatePing: get<[id: Id]>('update-ping/:id'),
    closeAllByUser: get('close-by-user'),
  }),
  LiveChat: resource<R.LiveMessage>()({
    getMessagesByLiveStreamID: get<
      [id: Id, query: PageQuery & { comments: boolean }],
      R.Paged<R.LiveMessage>
    >('live-stream/:id'),
    createMessage:
      post<[message: Pick<R.LiveMessage, 'user_id' | 'live_streaming_id' | 'message'>]>(''),
    delete: get<[id: Id, query?: object]>('delete/:id'),
    report: get<[id: Id, query?: object]>('report/:id'),
  }),
  LiveStreamingLike: resource<R.Livestream>()({
    toggleLike: get<
      [query: { live_streaming_id: Id; type?: R.Reaction | undefined }],
      R.Livestream
    >('toggle'),
  }),

  // Shopping, brands and uploads
  ShoppingItem: resource<R.ShoppingItem>()({
    getAll: get<[query?: { show_recent?: true; user_id?: Id }], R.ShoppingItem[]>(''),
    createOne: post<[item: ShoppingItemForm], R.ShoppingItem>('create'),
    updateOne: post<[id: Id, fields: { is_checked: boolean }]>(':id'),
    deleteAll: post('delete-all'),
    toggleAll: post<[state: { checked: boolean }]>('toggle-all'),
  }),
  MyList: resource<R.MyListEntry>()({
    getByUser: get<[query?: object], R.MyListEntry[]>('user'),
    createOne: post<[form: MyListForm]>('create'),
    bought: get<[id: Id, query?: object]>('bought/:id'),
  }),
  Product: resource<R.Product>()({
    getAllByPagination: get<[query: PageQuery & { seller_id: Id }], R.Paged<R.Product>>(''),
    getHowToUse: get<[query: PageQuery], R.Paged<R.Product>>('how-to-use'),
  }),
  Seller: resource<R.Seller>()({
    getAllPaginated: get<
      [query: PageQuery & { paginate?: true; veg_only: 0 | 1 }],
      R.Paged<R.Seller>
    >('paginate'),
    getRecommended: get<[query: SearchQuery], R.Paged<R.Seller>>('recommended'),
    getRecipes: get<[id: Id, query?: PageQuery], R.Paged<R.Recipe>>(':id/recipes'),
  }),
  Banner: resource<R.Banner>()({ getByLocation: get<[location: Id], R.Banner[]>('filter/:id') }),
  FileUpload: resource<object>()({
    getUploadURL: get<[file: { extention: string; contentType: string }], UploadTicket>(
      '/upload/get-upload-url'
    ),
  }),

  // Resources of the server that the app doesn't use yet
  Category: resource<object>()(),
  Tip: resource<object>()(),
  Grocery: resource<object>()(),
  Family: resource<object>()(),
  RecipePublisher: resource<object>()(),
  Announcement: resource<object>()(),
  Pack: resource<object>()(),
  PageView: resource<object>()(),
  Nomination: resource<object>()(),
};
