/** The own account, profiles with their recipes and posts, and blocking. */
import type { NameReply, OwnUser, User } from '../../app/models/records';
import {
  flag,
  malformed,
  number,
  ok,
  refuse,
  text,
  type Ask,
  type Calls,
  type World,
} from '../call';
import { readJson } from '../http';
import type { StoredUser } from '../stored';
import { address, choice, search } from './input';
import { markedBy } from './marks';
import { newestFirst, showPage, showPost, showRecipe, visible } from './views';

const HOUR = 3_600_000;

/**
 * The count covers all of the user's recipes, also those that the viewer has reported, so it can
 * exceed what `user/get-recipes` lists. The second parameter is unused but lets the function serve
 * as `show` in `showPage`.
 */
function showUser({ store }: World, _: unknown, user: StoredUser): User {
  const { id, name, user_name, avatar, address, description, softlink } = user;
  const recipes = store.recipe.filter((recipe) => recipe.publisher?.user_id === id);
  const recipe_count = recipes.length;
  return { id, name, user_name, avatar, address, description, softlink, recipe_count };
}

/**
 * The fields named here are kept out of the reply; any other stored field passes through
 * `...fields`. A new field that clients must not see has to be added to this list.
 */
function showOwn(world: World, user: StoredUser): OwnUser {
  const { password, sources, confirmed, apple_id, facebook_id, language, active, ...fields } = user;
  // Who blocked this user is not stored with the user: it is worked out from the `blocked` lists
  // of the others.
  const blocked_by = world.store.user.filter((other) => other.blocked.includes(user.id));
  return {
    ...fields,
    ...showUser(world, user, user),
    blocked_by: blocked_by.map(({ id }) => id),
  };
}

/** Whether the user may take this name. The current one is always valid. */
function checkName({ store }: World, me: StoredUser, name: string): NameReply['message'] {
  // Comes before the pattern, so a stored name that does not fit it can still be kept.
  if (name === me.user_name) return 'NAME_VALID';
  // The lookahead asks for at least one letter or digit: "___" has the right length and characters
  // but fails, "a__" passes.
  if (!/^(?=.*[a-z0-9])[a-z0-9_]{3,50}$/.test(name)) return 'NAME_INVALID';
  return store.user.find((user) => user.user_name === name) ? 'NAME_ALREADY_EXISTS' : 'NAME_VALID';
}

/** The server's clock in Singapore, "2024-05-01 09:05:00". */
function localTime(date: Date): string {
  // Shifts the time and then prints it as UTC: 01:05 UTC becomes 09:05, and the cut after 19
  // characters drops the milliseconds and the "Z".
  const local = new Date(date.getTime() + 8 * HOUR);
  return local.toISOString().slice(0, 19).replace('T', ' ');
}

function mayRename({ now }: World, { last_update_user_name }: StoredUser): boolean {
  if (last_update_user_name === null) return true;
  // Undoes `localTime`: without the offset, the text would be read in the time zone of the
  // machine. As the stored time has no milliseconds, the wait can end up to a second early.
  return now().getTime() - Date.parse(`${last_update_user_name}+08:00`) >= 14 * 24 * HOUR;
}

/** Reads and checks the fields that were sent. */
function profile(body: Record<string, unknown>): Partial<StoredUser> {
  // The defaults here and below only let missing fields pass the checks; the filter at the end
  // removes them again.
  const gc_onboarding_day = number(body, 'gc_onboarding_day', 0);
  const onboarding_data = text(body, 'onboarding_data', '') || null;
  if (gc_onboarding_day > 5) malformed('gc_onboarding_day');
  // Only a check: the parsed value is dropped and the text is stored as it was sent. `readJson`
  // accepts objects only, so "[]" is refused like "{".
  if (onboarding_data !== null) readJson(Buffer.from(onboarding_data), 'onboarding_data');
  const fields: Partial<StoredUser> = {
    avatar: address(body, 'avatar'),
    name: text(body, 'name', ''),
    user_name: text(body, 'user_name', ''),
    address: text(body, 'address', ''),
    description: text(body, 'description', ''),
    gc_onboarding_day,
    onboarding_data,
    subscribed_to_topic: text(body, 'subscribed_to_topic', ''),
    device_type: choice(body, 'device_type', [1, 2]),
    device_id: text(body, 'device_id', ''),
  };
  // Keeps just the fields that the body has: `{ name: 'Ana' }` yields only `name`, so the empty
  // defaults do not overwrite what is stored.
  return Object.fromEntries(Object.entries(fields).filter(([name]) => name in body));
}

function block({ me, id, world }: Ask, blocked: boolean) {
  const { store } = world;
  store.user.need(id);
  if (id === me.id) malformed('id');
  // Taking the id out first prevents duplicates when a user is blocked twice, and moves it to the
  // end: blocking 3 with [3, 2] gives [2, 3]. Unblocking someone who is not in the list changes
  // nothing.
  const others = me.blocked.filter((one) => one !== id);
  store.user.change(me.id, { blocked: blocked ? [...others, id] : others });
  // Must follow the change, and relies on `change` updating the very object that `me` refers to.
  const own = showOwn(world, me);
  return { blocked_by: { blocked: own.blocked, blocked_by: own.blocked_by } };
}

function findUsers(ask: Ask) {
  const fits = search(ask);
  const found = ask.world.store.user.filter((user) => fits(user.name, user.user_name));
  return showPage(ask, found, showUser);
}

/** The recipes that a user liked or saved. Likes stay when their recipe is deleted. */
function markedRecipes(ask: Ask, what: 'like' | 'save') {
  // Two users matter here: `ask.me` is the viewer, whose reports hide recipes, and `ask.id` is the
  // one whose marks are listed.
  const recipes = visible(ask.world, ask.me, 'recipe', ask.world.store.recipe.all());
  const marks = markedBy(ask.world, ask.id, what, 'recipe').flatMap(({ id, record_id }) => {
    // A mark whose `record_id` is null stays, with a null recipe. One that still names a recipe
    // which is not among the visible ones, such as a reported one, is left out.
    const recipe = recipes.find((one) => one.id === record_id) ?? null;
    return recipe || record_id === null ? { id, recipe } : [];
  });
  // The outer `id` is that of the mark, not of the recipe.
  return showPage(ask, marks, (world, me, { id, recipe }) => ({
    id,
    recipe: recipe && showRecipe(world, me, recipe),
  }));
}

export const users: Calls = {
  'GET user/me': ({ me, world }) => showOwn(world, me),

  'GET user/{id}': ({ me, id, world }) => {
    const user = world.store.user.get(id);
    return user && showUser(world, me, user);
  },

  'POST user/{id}': ({ me, id, body, world }) => {
    const { store, now } = world;
    // Compares objects, not ids, so the store has to hand out the same object as `me`.
    if (store.user.need(id) !== me) refuse(403);
    // All checks run before the first change to the store, so a refused request leaves every
    // record as it was.
    const fields = profile(body);
    // A missing name is undefined and passes; only one that was sent empty is refused.
    if (fields.name === '') malformed('name');
    // A profile sent back with its current name skips both checks and keeps the old date, so other
    // fields can be changed within the 14 days.
    if (fields.user_name !== undefined && fields.user_name !== me.user_name) {
      const message = checkName(world, me, fields.user_name);
      if (message !== 'NAME_VALID') return { message };
      if (!mayRename(world, me)) return { message: 'NOT_ELIGIBLE_TO_UPDATE_USERNAME' };
      // Stored together with the name by the `change` at the end, and starts the next 14 days.
      fields.last_update_user_name = localTime(now());
    }
    // A device belongs to the user who signed in on it last.
    const { device_id } = fields;
    // Without the test for an empty id, signing off with '' would look up every user that has no
    // device. The user's own record can be among those cleared, so this has to run before the
    // final change, which sets the id again.
    for (const user of device_id ? store.user.filter((one) => one.device_id === device_id) : []) {
      store.user.change(user.id, { device_id: '' });
    }
    return showOwn(world, store.user.change(id, fields));
  },

  'POST user/check-name': ({ me, body, world }) => ({
    message: checkName(world, me, text(body, 'user_name')),
  }),

  'GET user/block/{id}': (ask) => block(ask, true),
  'GET user/un-block/{id}': (ask) => block(ask, false),

  'GET user/search': findUsers,
  'GET user/get-for-tagging': findUsers,

  'GET user/get-recipes/{id}': (ask) => {
    const { me, id, world } = ask;
    const recipes = world.store.recipe.filter((recipe) => recipe.publisher?.user_id === id);
    return showPage(ask, newestFirst(visible(world, me, 'recipe', recipes)), showRecipe);
  },

  'GET user/reviews-paginated/{id}': (ask) => {
    const { me, id, world } = ask;
    const posts = world.store.review.filter((post) => post.user_id === id);
    return showPage(ask, newestFirst(visible(world, me, 'review', posts)), showPost);
  },

  'GET user/likes-paginated/{id}': (ask) => markedRecipes(ask, 'like'),
  'GET user/favorites-paginated/{id}': (ask) => markedRecipes(ask, 'save'),

  'GET user/review-saves-paginated/{id}': (ask) => {
    const posts = visible(ask.world, ask.me, 'review', ask.world.store.review.all());
    const marks = markedBy(ask.world, ask.id, 'save', 'review').flatMap(({ id, record_id }) => {
      // Unlike in `markedRecipes`, a save whose post is not found is dropped whatever the reason,
      // so `review` is never null.
      const post = posts.find((one) => one.id === record_id);
      return post ? { id, post } : [];
    });
    return showPage(ask, marks, (world, me, { id, post }) => ({
      id,
      review: showPost(world, me, post),
    }));
  },

  'GET user-carousel': (ask) => {
    const type = number(ask.query, 'type');
    const people = ask.world.store['carousel-user'].filter((user) => user.type === type);
    // `type` only selects the list and is taken out of the records.
    return showPage(ask, people, (_, __, { type: _type, ...user }) => user);
  },

  'GET user/recent-version': ({ world }) => world.settings.version,
  'GET user/active-users': ({ world }) => world.store.user.filter((user) => user.active).length,

  'GET user/active-inactive': ({ me, query, world }) => {
    world.store.user.change(me.id, { active: flag(query, 'active') });
    return ok;
  },
  'GET user/update-last-login': () => ok,
  'GET user/update-language': ({ me, language, world }) => {
    world.store.user.change(me.id, { language });
    return ok;
  },
  'GET user/update-livestream-flag': ({ me, query, world }) => {
    const has_completed_livestream_tour = flag(query, 'has_completed_livestream_tour');
    world.store.user.change(me.id, { has_completed_livestream_tour });
    return ok;
  },
};
