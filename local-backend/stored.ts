/**
 * The records as they are stored: without the fields of the API that `calls/views.ts` adds for each
 * viewer.
 */
import type * as R from '../app/models/records';

export interface StoredUser extends Omit<R.OwnUser, 'recipe_count' | 'blocked_by'> {
  password: string;
  sources: ('email' | 'google' | 'facebook' | 'apple')[];
  confirmed: boolean;
  apple_id: string | null;
  facebook_id: string | null;
  language: 'en' | 'id';
  active: boolean;
}

export interface StoredRecipe extends Omit<
  Required<R.Recipe>,
  | 'user_name'
  | 'challenge'
  | 'vendor'
  | 'sellers'
  | 'likes'
  | 'saved'
  | 'recipe_likes'
  | 'is_liked'
  | 'is_favorite'
  | 'recipe_comments'
  | 'comments_length'
  | 'reviews'
> {
  seller_ids: number[];
  /** Ids of the diets that the recipe suits, and of the allergies that it is safe for. */
  dietaries: number[];
  allergies: number[];
  curated: boolean;
}

export interface StoredPost extends Omit<
  Required<R.Post>,
  | 'user'
  | 'recipe'
  | 'likes'
  | 'review_likes'
  | 'liked'
  | 'is_saved'
  | 'review_comments'
  | 'comments_length'
> {}

export interface StoredComment extends Omit<R.Comment, 'user'> {
  user_id: number | null;
}

/** How far a livestream is: stored and sent as text, asked for as a number. */
export const StreamStatus = { created: '1', live: '2', ended: '3' } as const;

export interface StoredLivestream extends Omit<
  Required<R.Livestream>,
  | 'user'
  | 'token'
  | 'likes_count'
  | 'live_streaming_likes'
  | 'is_liked'
  | 'comments'
  | 'comments_count'
> {
  /** When it went live, whatever was planned. */
  began: R.Time | null;
  /** The last heartbeat; null for a stream that never had one. */
  ping: R.Time | null;
  deleted: boolean;
  /** Who watches now, each with the token that let them in; absent while nobody does. */
  viewers?: { id: number; user_id: number; token: string }[];
  /** Shown to viewers of a sample stream, whose host isn't there. */
  film?: R.Address;
}

/** One user's mark on one record: a reaction, a save, a report, a view or an interest. */
export interface Mark {
  id: number;
  user_id: number;
  what: 'like' | 'save' | 'report' | 'view' | 'interest';
  kind:
    | 'recipe'
    | 'review'
    | 'live-streaming'
    | 'recipe-comment'
    | 'review-comment'
    | 'live-chat'
    | 'event';
  /** Null for a like whose recipe is gone. */
  record_id: number | null;
  type: R.Reaction;
  at: R.Time;
}

export interface StoredChallenge extends R.Challenge {
  /** Names of the category tabs that list it. */
  categories: string[];
  /** Recipes offered as inspiration. */
  inspiration: number[];
}

export interface StoredSubmission {
  id: number;
  challenge_id: number;
  kind: 'recipe' | 'review';
  record_id: number;
  rank: number | null;
  created_at: R.Time;
}

export interface StoredEvent extends Omit<R.Event, 'is_interested' | 'interests_count'> {
  categories: string[];
  /** For its web page. */
  place: string;
  plan: string[];
}

export interface StoredShoppingItem extends Omit<
  R.ShoppingItem,
  'ingredient' | 'category' | 'recipe'
> {
  recipe_id: number | null;
}

export interface StoredRoom {
  id: number;
  title: string;
  picture: R.Address | '';
  caption: string;
  description: string[];
  purposes: string[];
  createdAt: R.Time;
  /** Added to the number of stored members, so that a sample room can be a large one. */
  more_members?: number;
}

export interface StoredRoomMember extends R.Membership {
  id: number;
  room_id: number;
  user_id: number;
  unread: number;
}

interface StoredRoomRequest {
  id: number;
  room_id: number;
  user_id: number;
  phone: R.JoinRequest['phone'];
}

export interface StoredRoomMessage extends Omit<R.ChatMessage, '_id' | 'sender'> {
  id: number;
  room_id: number;
  sender_id: number;
  /** Users who deleted it for themselves. */
  hidden_for: number[];
}

/** Every kind of stored record under its resource path, which is also its name in the levers. */
export interface Kinds {
  user: StoredUser;
  recipe: StoredRecipe;
  review: StoredPost;
  'recipe-comment': StoredComment;
  'review-comment': StoredComment;
  mark: Mark;
  feed: Omit<R.FeedRow, 'review' | 'recipe' | 'live_streaming'>;
  meal: R.Tag;
  cuisine: R.Tag;
  equipment: R.Tag;
  feeling: R.Tag;
  'common-ingredient': R.Tag;
  occasion: R.Occasion & { top_collection: boolean; baby_and_me: boolean };
  /** Ids repeat across the two types, so a diet's own id is `diet_id`. */
  dietary: Omit<R.Diet, 'id'> & { id: number; diet_id: number };
  'recipe-filter': R.RecipeFilter;
  'dynamic-section': { id: number; title: string; recipe_ids: number[] };
  'featured-chef': R.FeaturedCook;
  'search-log': R.SearchLog & { user_id: number; at: R.Time };
  'popular-search': R.SearchLog;
  ingredient: Omit<R.Ingredient, 'category' | 'recipes'> & {
    recipe_ids: number[];
    /** What brands sell of it: every recipe that names it offers them. */
    brand_products: R.RecipeIngredient['products'];
  };
  'shop-category': R.ShopCategory;
  'shopping-item': StoredShoppingItem;
  'my-list': { id: number; user_id: number; status: 0 | 1; recipe_id: number };
  vendor: R.Vendor;
  seller: R.Seller;
  product: Omit<R.Product, 'seller'> & { seller_id: number; recipe_ids: number[] };
  banner: R.Banner & { location: 1 | 2 | 3 };
  challenge: StoredChallenge;
  'challenge-tab': R.ChallengeTab;
  submission: StoredSubmission;
  event: StoredEvent;
  'event-tab': R.EventTab;
  'live-streaming': StoredLivestream;
  'live-chat': Omit<R.LiveMessage, 'user'>;
  'notification-log': R.Notification & { user_id: number };
  'carousel-user': R.CarouselUser & { type: 1 | 2 };
  room: StoredRoom;
  'room-member': StoredRoomMember;
  'room-request': StoredRoomRequest;
  'room-message': StoredRoomMessage;
}

export type Kind = keyof Kinds;

/**
 * The sample data: the records of each kind. Replies without an order of their own keep this one.
 */
export type Sample = { [K in Kind]: Kinds[K][] };
