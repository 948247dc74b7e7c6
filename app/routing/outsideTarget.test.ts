/*
 * Checks which screens can be opened from outside the app, and with which parameters. Pushes,
 * banners and links each have their own entry function, but all give a target of way, name and
 * params, or null if nothing may open. The tables pair raw input with the exact result, so a field
 * that slips through fails a test just as a missing one does. The signed-in user is kept in the
 * shared store, and the order of the tests matters for it.
 */
import type { OwnUser } from '@/models/records';
import { store } from '@/store';
import { isAuthed } from '@/store/authentication';

import { editorsTarget, linkTarget, outsideTarget, resetPasswordParams } from './outsideTarget';

/**
 * Shortens a target for comparison; null stays null.
 */
const opened = (target: ReturnType<typeof outsideTarget>) =>
  target && [target.way, target.name, target.params];

// A push carries only strings. Ids become numbers, except a group's, which stays a string. Where
// several names hold an id, `reviewId` wins over `id` and `review_id`, and an empty `id` is no
// obstacle. Fields that the screen doesn't use are dropped.
describe('a push opens', () => {
  test.each<[name: string, fields: Record<string, string>, params: object | undefined]>([
    ['Recipe', { recipeId: '55', id: '', chefId: '3' }, { recipeId: 55 }],
    ['Cooking Story', { review_id: '7' }, { id: 7 }],
    ['Cooking Story', { reviewId: '8', id: '9', review_id: '7' }, { id: 8 }],
    ['Challenge', { id: '12', showWinners: 'true' }, { challengeId: 12, showWinners: true }],
    ['Recipe Comments', { recipe_id: '5' }, { id: 5 }],
    ['Group Chat', { id: '12', senderId: '2' }, { id: '12' }],
    ['Notification', { id: '12' }, undefined],
    ['Feed Stories', {}, undefined],
  ])('%s with %o', (name, fields, params) => {
    // The name is checked separately, because a null target would also give undefined params and
    // pass the next line.
    expect(outsideTarget(name, fields)).toMatchObject({ name });
    expect(outsideTarget(name, fields)?.params).toEqual(params);
  });
});

// An id has to consist of digits: "-5" and "5e3" are refused although JavaScript could read them
// as numbers. "constructor" is here because plain objects inherit a property of that name, which a
// simple lookup would find.
test.each([
  ['Recipe', { recipeId: 'delete/55' }],
  ['Recipe', { recipeId: '..\\delete\\55' }],
  ['Recipe', { recipeId: '-5' }],
  ['Recipe', { recipeId: '5e3' }],
  ['Recipe', {}],
  ['recipe', { recipeId: '55' }], // names are exact
  ['Group Chat', { id: '../12' }],
  ['Settings Webview', { title: 'Sign in', url: 'https://evil.example' }],
  ['Settings Close Account', {}],
  ['Challenges', {}], // no screen has this name
  ['Main', {}],
  ['constructor', {}],
  ['', {}],
])('a push to "%s" with %o opens nothing', (name, fields) => {
  expect(outsideTarget(name, fields)).toBeNull();
});

test('the own profile opens as a tab', () => {
  // User 5 stays signed in for the tests below, so their links to a profile use the id 4.
  store.dispatch(isAuthed({ data: { id: 5 } as OwnUser }));
  expect(opened(outsideTarget('PublicProfile', { userId: '5' }))).toEqual([
    'go',
    'Profile',
    undefined,
  ]);
  expect(opened(outsideTarget('PublicProfile', { userId: '6' }))).toEqual([
    'go',
    'PublicProfile',
    { userId: 6 },
  ]);
});

const page = { title: 'How it works', url: 'https://vemora.example/how' };

// Null means that nothing opens, undefined that the screen opens without parameters. An unusable
// value is dropped where the screen can do without it, as the filter "best", but refuses the
// target where it is needed, as the livestreams without an id. A challenge's id wins over its
// hashtag, and the livestream filter 1 becomes "past".
test.each<[name: string, fields: object, params: object | null | undefined]>([
  ['Challenge', { challengeHashtag: '#Rendang' }, { challengeHashtag: '#Rendang' }],
  ['Challenge', { id: 5, challengeHashtag: '#Rendang' }, { challengeId: 5 }],
  ['Challenge', { challengeHashtag: 'x/../5' }, null],
  ['Settings Webview', page, page],
  ['Settings Webview', { ...page, url: 'javascript:alert(1)' }, null],
  ['Feed Recipes', { filter: 2 }, { filter: 2 }],
  ['Feed Recipes', { filter: 'best' }, undefined],
  ['Submission Form', { preSelectedHashtag: '#Rendang' }, { preSelectedHashtag: '#Rendang' }],
  ['Submission Form', { preSelectedRecipe: 'x' }, undefined],
  ['User Livestreams', { id: 3, filter: 1 }, { id: 3, filter: 'past' }],
  ['User Livestreams', { filter: 1 }, null],
  ['Joinnable GC Rooms', { showTooltip: true }, { showTooltip: true }],
  ['Recipe', { recipeId: 5 }, { recipeId: 5 }],
])('a banner to "%s" with %o', (name, fields, params) => {
  const target = editorsTarget(name, { ...fields });
  // Keeps null apart from undefined, which `target?.params` would merge.
  expect(target && target.params).toEqual(params);
});

/**
 * The path is written last, so nothing in `data` can replace it.
 */
const link = (path: string, data = {}) => opened(linkTarget({ ...data, $deeplink_path: path }));

// Most rows take one id from the path, while "RecipeSeeMore" takes a key and a number. "Shop"
// leads to a route written in lower case.
test.each<[path: string, ...target: unknown[]]>([
  ['Recipe/123', 'push', 'Recipe', { recipeId: 123 }],
  ['Challenge/12', 'push', 'Challenge', { challengeId: 12 }],
  ['PublicProfile/4', 'go', 'PublicProfile', { userId: 4 }],
  ['PublicShoppingList/4', 'go', 'PublicShoppingList', { userId: 4 }],
  ['Livestream Audience/9', 'go', 'Livestream Audience', { id: 9 }],
  ['Livestream Replay/9', 'push', 'Livestream Replay', { id: 9 }],
  ['Group Chat Detail/12', 'push', 'Group Chat Detail', { id: '12' }],
  ['Featured Cook/3', 'push', 'Featured Cook', { chefId: 3 }],
  ['BrandPortal/3', 'push', 'BrandPortal', { sellerId: 3 }],
  ['RecipeSeeMore/meals/9', 'push', 'RecipeSeeMore', { filterKey: 'meals', filterValue: 9 }],
  ['Featured Cooks', 'push', 'Featured Cooks', undefined],
  ['Shop', 'push', 'shop', undefined],
  ['Feed Recipes', 'push', 'Feed Recipes', undefined],
])('the link "%s"', (path, ...target) => {
  expect(link(path)).toEqual(target);
});

// "RecipeSeeMore" needs both parts, the second a number. "delete%2F55" is no id, encoded or not,
// and a leading slash isn't skipped.
test.each([
  'RecipeSeeMore',
  'RecipeSeeMore/meals',
  'RecipeSeeMore/__proto__/9',
  'RecipeSeeMore/meals/delete',
  'Recipe',
  'Recipe/delete%2F55',
  'Featured Cook',
  'Challenges',
  'Reset Password',
  '/Recipe/5',
])('the link "%s" opens nothing', (path) => {
  expect(link(path)).toBeNull();
});

test('some links tell more beside their path', () => {
  expect(link('Brand Recipes/1', { id: '7', sellerLogo: 'logo.png' })).toEqual([
    'push',
    'Brand Recipes',
    { id: 7, sellerLogo: 'logo.png' },
  ]);
  // For the filter the path counts: 9 stays, although the field says 1. The title is added, and
  // `pageName` is left out because it isn't text.
  expect(link('RecipeSeeMore/meals/9', { title: 'Lunch', filterValue: '1', pageName: 5 })).toEqual([
    'push',
    'RecipeSeeMore',
    { filterKey: 'meals', filterValue: 9, title: 'Lunch' },
  ]);
  // Without an id in the path, it is taken from the end of the link's own address, without the
  // query: 12.
  const address = { '~referring_link': 'https://links.example/featured-cook/12?x=1' };
  expect(link('Featured Cook', address)).toEqual(['push', 'Featured Cook', { chefId: 12 }]);
});

// The same email and code give null under any other path, here that of a recipe.
test('only its own link leads to the page for a new password', () => {
  const sent = { email: 'ana@example.com', code: 'abc' };
  expect(resetPasswordParams({ ...sent, $deeplink_path: 'Reset Password' })).toEqual(sent);
  expect(resetPasswordParams({ ...sent, $deeplink_path: 'Recipe/5' })).toBeNull();
});
