/** The home feed and the carousels between its rows. */
import type { FeedRow } from '../../app/models/records';
import { flag, number, page, type Ask, type Calls, type World } from '../call';
import type { Kinds, StoredUser } from '../stored';
import { submissionsTo } from './challenges';
import { choice } from './input';
import { findRecipes, isIn } from './recipeLists';
import { listedStreams, showLivestream, showPage, showPost, showRecipe, visible } from './views';

/**
 * The row passed in should name one record; the other ids stay null. The new row comes first
 * because `rows` sorts by id, highest first, which relies on ids growing.
 */
export function putOnTop({ store }: World, row: Partial<Kinds['feed']>) {
  store.feed.add({ review_id: null, recipe_id: null, live_streaming_id: null, ...row });
}

/** The rows whose record the caller may see, newest first. */
function rows(ask: Ask) {
  const { me, world } = ask;
  // The visible ids are collected once per kind, so each feed row needs only a lookup in a set.
  const idsOf = (records: { id: number }[]) => new Set(records.map(({ id }) => id));
  const recipes = idsOf(visible(world, me, 'recipe', world.store.recipe.all()));
  const posts = idsOf(visible(world, me, 'review', world.store.review.all()));
  const streams = idsOf(listedStreams(world, me));
  // A missing id is looked up as 0, which works as long as no record has the id 0. A row whose
  // record is hidden from the caller matches none of the sets and is skipped.
  return world.store.feed
    .filter(
      (row) =>
        recipes.has(row.recipe_id ?? 0) ||
        posts.has(row.review_id ?? 0) ||
        streams.has(row.live_streaming_id ?? 0)
    )
    .sort((a, b) => b.id - a.id);
}

/**
 * Keeps the ids of the row and adds the records they name. Rows should have gone through `rows`
 * first, so that the caller may see what is loaded here.
 */
function show(world: World, me: StoredUser, row: Kinds['feed']): FeedRow {
  const { recipe, review, 'live-streaming': streams } = world.store;
  const { recipe_id, review_id, live_streaming_id } = row;
  return {
    ...row,
    recipe: recipe_id === null ? null : showRecipe(world, me, recipe.need(recipe_id)),
    review: review_id === null ? null : showPost(world, me, review.need(review_id)),
    live_streaming:
      live_streaming_id === null
        ? null
        : showLivestream(world, me, streams.need(live_streaming_id)),
  };
}

/** Page n of a carousel of lists: the n-th group that has any records. */
function carouselPage<G, T>(ask: Ask, groups: G[], recordsOf: (group: G) => T[]) {
  // Empty groups are dropped before pages are counted. With groups of 3, 0 and 2 records, page 2
  // is the third group, not a blank page.
  const filled = groups
    .map((group) => ({ group, records: recordsOf(group) }))
    .filter(({ records }) => records.length > 0);
  // Pages start at 1 and the list at 0. Past the last group the result is a null group without
  // records, which the calls below turn into an empty carousel.
  return filled[number(ask.query, 'page', 1) - 1] ?? { group: null, records: [] };
}

export const feed: Calls = {
  'GET feed': (ask) => {
    // The recipe filter takes precedence: with it, `includeLiveStream` has no effect. Without it,
    // rows with a stream are left out unless the app asks for them.
    const onlyRecipes = ask.query['filter'] === 'recipes';
    const withStreams = flag(ask.query, 'includeLiveStream', false);
    const wanted = rows(ask).filter((row) =>
      onlyRecipes ? row.recipe_id !== null : withStreams || row.live_streaming_id === null
    );
    return showPage(ask, wanted, show);
  },
  'GET feed/check-new-feed/{id}': (ask) => Number(rows(ask).some((row) => row.id > ask.id)),
  'GET recipe-carousel': (ask) => {
    const { meal, occasion } = ask.world.store;
    // 2 chooses occasions and 1 meals. The same word names the recipe field given to `isIn`, and
    // below it also decides which list of categories is used.
    const field = choice(ask.query, 'type', [1, 2]) === 2 ? 'occasions' : 'meals';
    const categories: { id: number; name: string }[] = (field === 'meals' ? meal : occasion).all();
    const { group, records } = carouselPage(ask, categories, ({ id }) =>
      findRecipes(ask, isIn(field, id))
    );
    // `page` has already chosen the category here. The query is emptied so that the same number
    // isn't applied again to the recipes inside it, which would skip the first ones on later
    // pages.
    return {
      recipes: showPage({ ...ask, query: {} }, records, showRecipe),
      created_at: records[0]?.created_at ?? null,
      category: group?.name ?? '',
      category_id: group?.id ?? null,
    };
  },
  'GET submission-carousel': (ask) => {
    const { me, world } = ask;
    const { records } = carouselPage(ask, world.store.challenge.all(), ({ id }) =>
      submissionsTo(ask, id)
    );
    // Emptied for the same reason: the page number has picked the challenge, and the reply shows
    // the first page of its submissions.
    const newest = page({ ...ask, query: {} }, records).data;
    // Splits the entries by kind, each part still newest first. The split comes after paging, so
    // recipes and posts share one page between them.
    const idsOf = (kind: 'recipe' | 'review') =>
      newest.filter((entry) => entry.kind === kind).map((entry) => entry.record_id);
    // `created_at` is that of the newest entry of either kind, or null when the carousel is empty.
    return {
      recipes: idsOf('recipe').map((id) => showRecipe(world, me, world.store.recipe.need(id))),
      reviews: idsOf('review').map((id) => showPost(world, me, world.store.review.need(id))),
      created_at: newest[0]?.created_at ?? null,
    };
  },
};
