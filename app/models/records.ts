/**
 * The records that travel between the app and its back end, named once for both.
 *
 * What may be missing says so: null for a single value, `?` for what short copies and older records
 * leave out. Replies go through `normalize`, so in the app both are undefined. A text that people
 * type is "" when empty.
 */
import type { NotificationType } from '@/utils/notificationKind';

/** Pages from 1. */
export interface Paged<T> {
  data: T[];
  current_page: number;
  last_page: number;
  total: number;
}

export type Address = string; // complete http(s) address without blank, "?" or "#"
type FileName = string; // file in the folder named beside it, under S3_BUCKET
export type Json<T> = T extends unknown ? string : never; // JSON text of T
export type Time = string; // ISO 8601 with its zone, unless the field says otherwise
export type Reaction = 0 | 1 | 2 | 3 | 4 | 5; // none, creative, helpful (quick heart of a tile), pretty, well done, will make (recipe) or haha (all else)
/** A user inside another record. */
export interface Person {
  id: number;
  name: string;
  avatar: Address | null;
}

export interface User {
  id: number;
  name: string; // "User" + id until the user gives one
  user_name: string; // a-z, 0-9, "_"; at least one letter or digit; 3 to 50 characters
  avatar: Address | null;
  address: string; // location, as typed
  description: string; // bio, as typed
  softlink: Address | null; // page on another network
  recipe_count: number;
}
/** The caller's own record. */
export interface OwnUser extends User {
  email: string; // "" when none
  mobile: string; // digits, dial code first, no "+": "6591234567"; "" when none
  ban_status: 0 | 2; // 2 banned
  blocked: number[]; // users whom this user blocked
  blocked_by: number[]; // users who blocked this user
  last_update_user_name: Time | null; // "2024-05-01 09:05:00" in UTC+8; no other change for 14 days
  gc_onboarding_day: number; // 0 to 5, group-chat hints done
  is_group_leader: boolean; // may create groups
  is_home_chef_achievement_unlocked: boolean;
  has_completed_livestream_tour: boolean;
  onboarding_data: Json<{ dietaries: number[]; allergies: number[] }> | null;
  subscribed_to_topic: string; // this and the next two are only written
  device_id: string; // push token
  device_type: 1 | 2 | null; // 1 Android, 2 iOS
}
export interface CarouselUser extends Person {
  facebook_id: string | null; // set: the picture is used without the CDN
  reactions: number; // shown among the cheerleaders
  posts: number; // shown among the creators
}
export interface NameReply {
  message:
    'NAME_VALID' | 'NAME_INVALID' | 'NAME_ALREADY_EXISTS' | 'NOT_ELIGIBLE_TO_UPDATE_USERNAME';
}
export interface RecentVersion {
  version: string; // "6.0.0", always three numbers
  isRequired: boolean;
  image: Address | null;
  title: string | null; // the app has words of its own for what is missing here
  description: string[] | null;
  updateLabel: string | null;
  updateLaterLabel: string;
}

export interface Recipe {
  id: number;
  recipename: string;
  description: string | null;
  url_slug: string;
  created_at: Time;
  user_name: string; // the publisher's handle, "" when none
  is_uploaded: 0 | 1; // 1: made in the app, picture names are complete addresses
  image_name: string | null; // FileName in recipe/, or Address
  images: Json<string[]> | null; // the same kind of names. null: only image_name counts; "[]": no picture at all
  video: Address | null;
  video_thumbnail: Address | null; // the video's cover
  recipe_video_link: Address | null; // video page elsewhere
  publisher: Publisher | null;
  servings: number; // 0 = unknown
  preptime: number; // minutes, as the next two
  cookingtime: number;
  total_time: number;
  level_of_difficulty: 1 | 2 | 3 | null;
  difficulty_level: 1 | 2 | 3 | null; // older recipes; read when the field above is empty
  price: 1 | 2 | 3 | null;
  ingredients?: RecipeIngredient[];
  instructions: Json<string[]>; // steps and section titles in page order
  instructions_headers: string; // positions of the section titles from 0, "0,4"; "" when none
  meals?: Tag[];
  cuisines?: Tag[];
  equipment?: Tag[];
  occasions?: Tag[];
  feelings?: Tag[];
  common_ingredients?: Tag[];
  sellers?: Seller[]; // tagged brands
  challenge_id: number | null;
  challenge: ChallengeRef | null;
  grocery_url: Address | null; // cart at the grocer; set = shoppable
  vendor_id: number | null;
  vendor: Vendor | null;
  likes: number; // how many reactions
  saved: number; // how many saves; tiles show the sum of both
  recipe_likes?: { type: Reaction }[];
  is_liked: Reaction; // the viewer's
  is_favorite: boolean; // the viewer saved it
  recipe_comments?: Comment[]; // all, oldest first
  comments_length?: number;
  reviews?: Post[]; // cooking stories made from it, each with recipe null
}
export interface RecipeIngredient {
  id: number;
  name: string;
  category_id: number | null; // shop category
  pivot: {
    section: string | null;
    comment: string | null;
    quantity: string | null; // "200", "1.5", "1/2", "1 1/2", "1,5", a word, or ""
    serving: string | null; // unit, or ""
  };
  products: { id: number; name: string; link: Address }[];
}
export interface Publisher {
  id: number;
  name: string;
  user_id: number | null;
  user: { avatar: Address | null } | null; // a user of the app
  image: string | null; // FileName in publishers/, or Address
  is_featured: number | null; // the featured cook's id
  seller_id: number | null; // a brand
  softlink: Address | null;
}
export type RecipeRef = Pick<
  Recipe,
  'id' | 'recipename' | 'is_uploaded' | 'image_name' | 'images' | 'video_thumbnail' | 'publisher'
>;
export interface Comment {
  id: number;
  recipe_id?: number; // either this or the next
  review_id?: number;
  comment: string; // tags: "@name#userId ", "+recipe#recipeId ", "#Hashtag"
  user: Person | null;
  created_at: Time;
}

export interface Tag {
  id: number;
  name: string;
  image: string | null; // main ingredient: FileName in web-assets/; appliance: in equipments/; else null
  flag: FileName | null; // cuisines only, web-assets/
}
/** Ids repeat across the two types. */
export interface Diet {
  id: number;
  type: 'dietaries' | 'allergies';
  name: string;
  description: string;
  image: FileName | null; // diets/
}
export interface Occasion {
  id: number;
  name: string;
  image: Address | null;
  type: string;
}
/** `filter` holds the parameters for recipe/get-with-filters. */
export interface RecipeFilter {
  id: number;
  name: string;
  filter: Json<Record<string, number[]>> | null;
}
export interface FeaturedCook {
  id: number;
  image: FileName | null; // chefs/
  description: string;
  recipe_publisher_id: number | null;
  recipe_publisher: { name: string; real_name: string | null; softlink: Address | null } | null;
}
export interface SearchLog {
  id: number;
  query: string;
}

/** A cooking story, recommendation or question; the resource is "review". */
export interface Post {
  id: number;
  user_id: number;
  user: Person | null;
  created_at: Time;
  type: null | 1 | 2; // null cooking story, 1 recommendation, 2 question; a number, never text
  title: string;
  comment: string; // the post's text
  photos: Json<Address[]> | null; // "[]" when none
  video: Address | null;
  video_thumbnail: Address | null;
  recipe_id: number | null;
  recipe: RecipeRef | null;
  challenges?: { id: number; challenge_id: number; hashtag: string }[]; // id and challenge_id are equal
  likes: number;
  review_likes?: { type: Reaction }[];
  liked: Reaction; // the viewer's
  is_saved: boolean; // the viewer saved it
  review_comments?: Comment[]; // all, oldest first
  comments_length?: number;
}
/** Exactly one pair is set, the other fields are null. */
export interface FeedRow {
  id: number; // the row's own id, rising with time
  review_id: number | null;
  review: Post | null;
  recipe_id: number | null;
  recipe: Recipe | null;
  live_streaming_id: number | null;
  live_streaming: Livestream | null;
}

/** A grocer; carts of grocer 2 open outside the app. */
export interface Vendor {
  id: 1 | 2;
  name: string;
  button_color: string;
  logo: FileName; // shop/
  button_logo: FileName; // shop/
}
export interface ShopCategory {
  id: number;
  shopping_list_category: string;
  icon: Address | null;
}
export interface Ingredient {
  id: number;
  name: string;
  category_id: number | null;
  category: ShopCategory | null;
  weight: string | null; // from here on a brand's offer, else null
  price: string | null;
  image: FileName | null; // ingredients/
  nutrition_image: FileName | null; // ingredients/
  product_link: string | null; // may have blanks around it
  seller: {
    name: string;
    picture: FileName | null; // publishers/
    discount_code: string | null;
    discount_percentage: number | null;
    delivery_time: string | null;
  } | null;
  recipes: RecipeRef[]; // [] without an offer; an id may repeat
}
export interface ShoppingItem {
  id: number;
  user_id: number;
  is_checked: boolean;
  ingredient_id: number;
  ingredient: Ingredient | null; // an item without it is not shown
  category_id: number | null; // 17 = none known
  category: ShopCategory | null;
  description: string | null; // "0.25 cup"
  recipe: { recipename: string } | null;
  my_list_id: number | null; // the entry it came with
}
export interface MyListEntry {
  id: number;
  status: 0 | 1; // 0 to shop, 1 bought
  recipe: Recipe;
}
/** A brand. */
export interface Seller {
  id: number;
  name: string;
  description: string | null; // the text may hold web addresses
  brand_portal_image: FileName; // brand_portal/cover_image/; "name.mp4" = video cover
  brand_portal_logo_image: FileName; // brand_portal/seller/
  brand_link: Address | null;
}
export interface Product {
  id: number;
  name: string;
  description: string;
  link: Address | null;
  images: Json<FileName[]> | null; // brand_portal/product/; null when none
  seller: Pick<Seller, 'id' | 'name' | 'brand_portal_logo_image'> | null;
  dynamic_sections?: { title: string; body: Json<string[]> | '' }[];
  price: string; // "" when none
  currency: string | null; // "" when none
}
export interface Banner {
  id: number;
  image: FileName; // banners/
  type: 0 | 1 | 2; // 0 explainer when popup is set, 1 opens url, 2 opens app_page
  popup: string | null;
  url: Address | null;
  app_page: string | null;
  navigation_params: Json<object> | null; // route of the app and its parameters
}

export interface Challenge {
  id: number;
  name: string;
  short_description: string;
  description: string;
  hashtag: string; // with "#"
  image: FileName; // challenges/
  icon: FileName; // challenges/icons/
  status_icon: FileName; // challenges/status_icons/: flame.png, clock.png, completed.png
  banner: Pick<Banner, 'id' | 'image' | 'app_page' | 'navigation_params'> | null;
  organizer: { name: string; image: FileName | null } | null; // organizer/
  status: 'Trending' | 'Upcoming' | 'Active' | 'Completed' | 'Daily Cooking';
  type: 1 | 2 | 3 | null; // joined with a story, a recipe, either; null = 1; a number, never text
  start_date: Time; // "2024-05-01"
  end_date: Time | null; // "2024-05-01"; "0000-00-00" = open end
  views: number;
  rewards: Json<string[]> | null; // null when none: any text counts as "has rewards"
  promo_code: string | null;
  promo_website: Address | null;
  promo_info: string | null;
}
export type ChallengeRef = Pick<
  Challenge,
  'id' | 'name' | 'hashtag' | 'short_description' | 'image'
>;
/** Every field goes back to the server as a parameter. */
export interface ChallengeTab {
  id: number;
  name: string;
  type: 'status' | 'category';
}
export type Submission =
  | (Recipe & { submissionType: 'recipe'; rank: number | null })
  | (Post & { submissionType: 'review'; rank: number | null }); // ids repeat across the two kinds
/** One of the two. */
export interface Winner {
  id: number;
  rank: number;
  recipe: Recipe | null;
  review: Post | null;
}
export interface Event {
  id: number;
  name: string;
  description: string;
  banner_image: FileName | null; // events/
  start_date: Time; // "2024-05-01T09:05:00" in UTC+8
  end_date: Time | null; // likewise
  website_link: Address | null;
  button_text: string | null; // the join button needs this and the next
  group_link: Address | null;
  is_interested: boolean;
  interests_count: number;
  views: number;
}
export interface EventTab {
  id: number;
  name: string;
  type: 'category' | 'status';
}

/** Something to buy elsewhere. */
export interface ProductLink {
  name: string;
  link: Address;
  image?: Address;
}
export interface Livestream {
  id: number;
  user_id: number;
  user?: Person | undefined;
  title: string;
  caption: string;
  thumbnail?: Address | undefined; // the default cover when none was given, never ""
  products?: Json<ProductLink[]>; // "[]" when none
  start_date: Time | null; // "2024-05-01T09:05:00+08:00"; null = not scheduled
  status: '1' | '2' | '3'; // TEXT: created or scheduled, live, ended
  type: 1 | 2; // NUMBER: public, private (practice)
  channelName: string;
  token?: string; // the host's channel token: in every reply to the owner, in no other and in no event
  duration: number; // seconds live
  highest_views: number; // most viewers at a time, and every view of the replay
  reactions: number; // hearts while live
  recorded_file: Address | null; // replay; set = the app opens the replay
  likes_count: number;
  live_streaming_likes?: { type: Reaction }[];
  is_liked?: Reaction; // the viewer's; in every reply, in no event
  comments?: LiveMessage[]; // all, oldest first
  comments_count: number;
}
export interface LiveMessage {
  id: number;
  user_id: number;
  live_streaming_id: number;
  message: string;
  user: Person | null;
}
export interface Viewer {
  id: number;
  user: Person | null;
}

export interface Notification {
  id: number;
  type: NotificationType | 12; // of 12 and of later kinds the app shows nothing
  created_at: Time;
  is_read: boolean;
  is_global_read: boolean; // for type 1 only: false shows a dot
  title: string | null;
  body: string;
  clickable_text: string | null;
  picture: Address | null;
  liked_user: { id: number; avatar: Address | null } | null; // who acted
  challenge_id: number | null;
  challenge: { image: FileName } | null;
  review_id: number | null;
  review: Pick<Post, 'id' | 'type' | 'photos'> | null;
  recipe_id: number | null;
  recipe: Pick<Recipe, 'is_uploaded' | 'image_name'> | null;
  event_id: number | null;
  event: { banner_image: FileName | null } | null;
  live_streaming_id: number | null;
  occasion_id: number | null;
}

export type Role = 'owner' | 'admin' | 'member';
/** The viewer's own. */
export interface Membership {
  role: Role;
  status: 'active' | 'removed' | 'invited' | 'rejected'; // the back end itself sets only the first two
  onboard?: { group?: { purposes: string[] } }; // group present = onboarded; an owner always is
  removed?: { at: Time }; // present exactly when removed
  haveReadUntil?: Time;
}
/** Joined list. */
export interface ChatRoom {
  id: string;
  title: string;
  picture: Address | '';
  createdAt: Time;
  memberCount: number;
  member: Membership & { unreadCount: number };
}
export interface ChatRoomDetail {
  id: string;
  title: string;
  picture: Address | '';
  caption: string; // line under the title
  description: string[];
  purposes: string[];
  memberCount: number; // active members, the invited included
  invitedCount: number; // active members not yet onboarded
  requestsCount: number;
  hasRequested: boolean;
  member: Membership & { unread: number }; // "unread" here, "unreadCount" in the list
}
export interface PublicRoom {
  id: string;
  title: string;
  picture: Address | '';
  description: string[];
  memberCount: number;
  createdAt: Time;
  hasRequested: boolean;
}
export interface RoomMember {
  id: string;
  username: string;
  displayName: string;
  picture: Address | '';
  role?: Role;
  status?: Membership['status']; // people search only, for people already in the room
}
export interface JoinRequest {
  id: string; // of the user
  username: string;
  displayName: string;
  picture: Address | '';
  phone: { ext: number; number: number }; // dial code without "+", number without leading zeros
}
export interface ChatMessage {
  _id: string;
  createdAt: Time;
  pinned: { at: Time } | null;
  sender: { id: string; displayName: string }; // of an announcement: the admin who acted
  contents: [MessageContent]; // always exactly one
}
export type MessageContent =
  | { type: 'text'; meta: { caption: string }; tags: MessageTag[] }
  | { type: 'image' | 'video'; meta: { caption: string; url: Address }; tags: MessageTag[] }
  | {
      type: 'recipe' | 'cookingStory' | 'challenge' | 'event' | 'liveStream';
      meta: { id: string; caption: string };
      tags?: [];
    }
  | {
      type:
        | 'announcementMemberAdded'
        | 'announcementMemberRemoved'
        | 'announcementAdminAssigned'
        | 'announcementAdminRemoved';
      meta: { users: Omit<RoomMember, 'role' | 'status'>[] };
    };
/** It stands in the caption as "<##>" + id + "<##>"; id: 12 hexadecimal digits. */
export type MessageTag =
  | { id: string; type: 'link'; meta: { caption: string; url: Address } }
  | { id: string; type: 'recipe'; meta: { id: string; caption: string } };

export interface RecipeForm {
  groups: string[] | null; // ignored: the app posts the chat messages itself
  ingredients: {
    id: 0;
    name: string;
    quantity: string | number;
    serving: string;
    comment: string;
    section: string | null;
    index?: number;
  }[];
  recipe: {
    id: number | null;
    recipename: string;
    description: string;
    challenge_id: number | null;
    images: Address[];
    video: Address | null; // "" counts as null, here and in the next
    video_thumbnail: Address | null;
    price: number | null;
    servings: number;
    preptime: number;
    cookingtime: number;
    level_of_difficulty: number | null;
    instructions: string[];
    instructions_headers: string; // "2", "" when none
    cuisines: string; // ids joined by ",", as the next six
    meals: string;
    occasions: string;
    feelings: string;
    common_ingredients: string;
    equipment: string;
    sellers: string;
    recipe_publisher: string;
    recipe_publisher_user_id: number;
    recipe_publisher_avatar: Address | null;
  };
}

export interface ShareLink {
  title: string;
  description: string;
  image: Address;
  data: Record<string, string>;
  linkProperties: { campaign?: string; alias?: string };
  controlParams: {
    $deeplink_path?: string;
    $ios_url?: Address;
    $android_url?: Address;
    $desktop_url?: Address;
  };
}
export interface LinkParams {
  '+clicked_branch_link': true;
  '~referring_link': Address;
  $deeplink_path?: string; // route name, "/" and an id: "Recipe/42"; "RecipeSeeMore/meals/9"
  [custom: string]: unknown; // the fields of `data`, side by side
}

export interface Push {
  as: 'arrive' | 'press' | 'start'; // comes in; the user pressed it; it started the app (kept for the next register)
  notification: { title: string; body: string };
  data: Record<string, string>; // every value is TEXT, also ids and flags
}

/** What the server announces to everybody: each event with the record that comes with it. */
export interface RealtimeRecords {
  RecipeCommentCreated: Comment;
  ReviewCommentCreated: Comment;
  LiveChatMessageCreated: LiveMessage;
  /** Every change of a livestream is told twice, once a language. */
  LiveStreamUpdatedEn: Livestream;
  LiveStreamUpdatedId: Livestream;
  LiveStreamReactions: Pick<Livestream, 'id' | 'reactions'>;
}
export type RealtimeEvent = keyof RealtimeRecords;
