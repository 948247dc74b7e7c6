/**
 * Links, pushes, banners and campaigns come from outside. Here, and only here, their route name and
 * fields become a screen of the app with checked parameters, or nothing at all.
 */
import { getOwnId } from '@/store/ownId';
import { isWebAddress } from '@/utils/webAddress';

import { seeMoreFilters, type RouteName, type RouteParams } from './routes';

/** A screen to open. With `go` an open one of that name is reused. */
export type Target = {
  [Name in RouteName]: { name: Name; params: RouteParams[Name]; way: 'go' | 'push' };
}[RouteName];

type Fields = Readonly<Record<string, unknown>>;
interface Reader<Name extends RouteName> {
  (fields: Fields): RouteParams[Name] | null;
  idField?: string; // the field that gets the id from a link's path; "id" by default
}

/** An id counts only when it is nothing but digits. */
export function toId(value: unknown): number | undefined {
  const text = typeof value === 'number' ? String(value) : value;
  return typeof text === 'string' && /^\d{1,15}$/.test(text) ? Number(text) : undefined;
}

function withId<Key extends string>(idField: Key) {
  const read = (fields: Fields) => {
    const id = toId(fields[idField]);
    return id === undefined ? null : ({ [idField]: id } as Record<Key, number>);
  };
  return Object.assign(read, { idField });
}

/** Room ids are digits too, but stay text. */
function withRoomId<Key extends string>(key: Key) {
  return (fields: Fields) => {
    const id = toId(fields[key]);
    return id === undefined ? null : ({ [key]: String(fields[key]) } as Record<Key, string>);
  };
}

const text = (value: unknown) => (typeof value === 'string' ? value : undefined);
const withoutParams = () => undefined;

function withPostId(fields: Fields) {
  const id = toId(fields['reviewId'] || fields['id'] || fields['review_id']);
  return id === undefined ? null : { id };
}

type Readers = { [Name in RouteName]?: Reader<Name> };

/** The screens that can be opened from outside, and how each reads its parameters. */
const readers: Readers = {
  Recipe: withId('recipeId'),
  'Recipe Comments': (fields) => withId('id')({ id: fields['recipe_id'] || fields['id'] }),
  'Cooking Story': withPostId,
  Question: withPostId,
  Recommendation: withPostId,
  PublicProfile: withId('userId'),
  PublicShoppingList: withId('userId'),
  Ingredient: withId('ingredientId'),
  BrandPortal: withId('sellerId'),
  Product: withId('productId'),
  'Brand Recipes'(fields) {
    const brand = withId('id')(fields);
    const sellerLogo = text(fields['sellerLogo']);
    return brand && { ...brand, ...(sellerLogo && { sellerLogo }) };
  },
  'Featured Cook': withId('chefId'),
  Occasion: withId('id'),
  RecipeSeeMore(fields) {
    const filterKey = seeMoreFilters.find((key) => key === fields['filterKey']);
    const filterValue = toId(fields['filterValue']);
    if (!filterKey || filterValue === undefined) return null;
    return { filterKey, filterValue, ...seeMoreTexts(fields) };
  },
  Challenge(fields) {
    const challengeId = toId(fields['challengeId'] || fields['id']);
    if (challengeId === undefined) return null;
    return { challengeId, ...(fields['showWinners'] ? { showWinners: true } : {}) };
  },
  Event: withId('id'),
  'User Livestreams': withId('id'),
  'Livestream Audience': withId('id'),
  'Livestream Replay': withId('id'),
  'Group Chat': withRoomId('id'),
  'Group Chat Detail': withRoomId('id'),
  'Group Chat Request List'(fields) {
    return withRoomId('groupId')({ groupId: fields['groupId'] || fields['id'] });
  },

  home: withoutParams,
  experiences: withoutParams,
  cook: withoutParams,
  shop: withoutParams,
  Profile: withoutParams,
  'Home Threads': withoutParams,
  'Feed Stories': withoutParams,
  'Feed Recipes': withoutParams,
  'Feed Challenge': withoutParams,
  'Experiences Live': withoutParams,
  'Experiences Challenges': withoutParams,
  'Experiences Events': withoutParams,
  'Shop Recipes': withoutParams,
  'Shop Mylist': withoutParams,
  'Shop Ingredients': withoutParams,
  create: withoutParams,
  Search: withoutParams,
  Notification: withoutParams,
  'Recipe Submission': withoutParams,
  'Submission Form': withoutParams,
  'Recommendation Submission': withoutParams,
  'Question Submission': withoutParams,
  'My Draft': withoutParams,
  'Published Recipes': withoutParams,
  'Liked Recipes': withoutParams,
  'Saved Recipes': withoutParams,
  'Saved Stories': withoutParams,
  Settings: withoutParams,
  'Settings Auto Play': withoutParams,
  'Settings Language': withoutParams,
  'Settings Edit Profile': withoutParams,
  'How To Use': withoutParams,
  Brands: withoutParams,
  'Featured Cooks': withoutParams,
  Baking: withoutParams,
  Dessert: withoutParams,
  'Diets & Allergies': withoutParams,
  Cuisines: withoutParams,
  Meals: withoutParams,
  'Baby & Me': withoutParams,
  'Cooking Appliances': withoutParams,
  'New Recipes': withoutParams,
  'Create Livestream': withoutParams,
  'Joinnable GC Rooms': withoutParams,
  'Create Group': withoutParams,
};

const hashtag = (value: unknown) => /^#\S+$/.exec(text(value) ?? '')?.[0];

/** Banners and campaigns are written by Vemora's own editors: they may say more than links and pushes. */
const editorsReaders: Readers = {
  ...readers,
  Challenge(fields) {
    const challengeHashtag = hashtag(fields['challengeHashtag']);
    return readers.Challenge?.(fields) ?? (challengeHashtag ? { challengeHashtag } : null);
  },
  'Settings Webview'(fields) {
    const [title = '', url = ''] = [text(fields['title']), text(fields['url'])];
    return isWebAddress(url) ? { title, url } : null;
  },
  'Feed Recipes'(fields) {
    const filter = toId(fields['filter']);
    return filter === undefined ? undefined : { filter };
  },
  'Submission Form'(fields) {
    const preSelectedHashtag = hashtag(fields['preSelectedHashtag']);
    return preSelectedHashtag ? { preSelectedHashtag } : undefined;
  },
  'User Livestreams'(fields) {
    const user = withId('id')(fields);
    const isPast = ['past', 1, '1'].some((filter) => filter === fields['filter']);
    return user && { ...user, ...(isPast && { filter: 'past' }) };
  },
  'Joinnable GC Rooms': ({ showTooltip }) => (showTooltip ? { showTooltip: true } : undefined),
};

function seeMoreTexts(fields: Fields) {
  const texts: Partial<Omit<RouteParams['RecipeSeeMore'], 'filterKey' | 'filterValue'>> = {};
  for (const key of ['title', 'pageName', 'pageSection', 'pageImage'] as const) {
    const value = text(fields[key]);
    if (value) texts[key] = value;
  }
  return texts;
}

/**
 * Screens that are reused for another record. All others stay open below the new one, because the
 * user may have written something there.
 */
const reused: readonly string[] = ['PublicProfile', 'PublicShoppingList', 'Livestream Audience'];

/** The screen of a name and fields that came from outside, or null when there is none for them. */
export const outsideTarget = (name: string, fields: Fields) => read(readers, name, fields);

/** The same for what a banner or campaign says. */
export const editorsTarget = (name: string, fields: Fields) => read(editorsReaders, name, fields);

function read(from: Readers, name: string, fields: Fields): Target | null {
  if (!Object.hasOwn(from, name)) return null;
  const params = from[name as RouteName]?.(fields);
  if (params === null) return null;
  if (name === 'PublicProfile' && params && 'userId' in params && params.userId === getOwnId())
    return { name: 'Profile', params: undefined, way: 'go' }; // as in `openProfile`
  return { name, params, way: reused.includes(name) ? 'go' : 'push' } as Target;
}

/** "Recipe/42" → the recipe page of 42. The link's own data lies beside the path. */
export function linkTarget(link: Fields): Target | null {
  const { page, id, more } = linkPath(link);
  if (page === 'Shop') return outsideTarget('shop', {});
  const idField = readers[page as RouteName]?.idField ?? 'id';
  const own = page === 'Brand Recipes' ? {} : { [idField]: id };
  return outsideTarget(page, { ...link, ...own, filterKey: id, filterValue: more });
}

/** What a link's path says, unchecked. */
export function linkPath(link: Fields) {
  const [page = '', id = idInAddress(page, link), more] = (
    text(link['$deeplink_path']) ?? ''
  ).split('/');
  return { page, id, more };
}

/** Links to featured cooks may name the cook in their own address only. */
const idInAddress = (page: string, link: Fields) =>
  page === 'Featured Cook'
    ? /^https?:\/\/[^/]+\/[^/]+\/(\d+)/.exec(text(link['~referring_link']) ?? '')?.[1]
    : undefined;

/** What a mailed link brings to the page for a new password; no other link counts while signed out. */
export function resetPasswordParams(link: Fields): RouteParams['Reset Password'] | null {
  if (link['$deeplink_path'] !== 'Reset Password') return null;
  return { code: text(link['code']) ?? '', email: text(link['email']) ?? '' };
}
