/** Cooking challenges and what is submitted to them. */
import type { Person, Submission, Winner } from '../../app/models/records';
import { number, ok, refuse, text, type Ask, type Calls, type World } from '../call';
import type { StoredChallenge, StoredSubmission, StoredUser } from '../stored';
import { search } from './input';
import { findRecipes, showRecipes } from './recipeLists';
import { newestFirst, person, showPage, showPost, showRecipe, visible } from './views';

/**
 * `categories` and `inspiration` are used here to choose challenges and recipes, and aren't sent.
 * The unused parameters let this be passed to `showPage`.
 */
function show(_: World, __: unknown, challenge: StoredChallenge) {
  const { categories, inspiration, ...fields } = challenge;
  return fields;
}

/**
 * In milliseconds. It is added to the end date because a date without a time is read as its first
 * moment, midnight UTC.
 */
const DAY = 86_400_000;

/** Whether a challenge is running. It ends after its last day; "0000-00-00" means never. */
export function isOn({ now }: World, { start_date, end_date }: StoredChallenge): boolean {
  // A challenge ending on 10 May runs until 11 May, 00:00 UTC. A missing end or "0000-00-00"
  // parses to NaN, and every comparison with NaN is false, so the negation leaves the challenge
  // running. Rewriting this as two positive comparisons would end such challenges.
  const time = now().getTime();
  return !(Date.parse(start_date) > time || Date.parse(end_date ?? '') + DAY <= time);
}

/** Enters a recipe or post in these challenges and no others. Existing entries keep their rank. */
export function enter(
  { store, now }: World,
  kind: StoredSubmission['kind'],
  record_id: number,
  challengeIds: number[]
) {
  // Read once, before anything changes. With entries in 3 and 5 and a request for 5 and 7, the
  // entry in 3 is removed, 5 stays untouched with its rank, and 7 is added without one. An empty
  // list withdraws the record from all challenges. Since `entries` isn't read again while adding,
  // `challengeIds` must name each challenge once.
  const entries = store.submission.filter(
    (entry) => entry.kind === kind && entry.record_id === record_id
  );
  for (const entry of entries)
    if (!challengeIds.includes(entry.challenge_id)) store.submission.remove(entry.id);
  for (const challenge_id of challengeIds)
    if (!entries.some((entry) => entry.challenge_id === challenge_id))
      store.submission.add({
        challenge_id,
        kind,
        record_id,
        rank: null,
        created_at: now().toISOString(),
      });
}

/** What the caller sees of a challenge's submissions, newest first. */
export function submissionsTo({ world, me }: Ask, challengeId: number): StoredSubmission[] {
  // A recipe and a post can have the same id, so each kind has its own set. The keys are the
  // values of `entry.kind`, which lets the filter pick the right set directly.
  const { recipe, review, submission } = world.store;
  const shown = {
    recipe: new Set(visible(world, me, 'recipe', recipe.all()).map(({ id }) => id)),
    review: new Set(visible(world, me, 'review', review.all()).map(({ id }) => id)),
  };
  return newestFirst(
    submission.filter(
      (entry) => entry.challenge_id === challengeId && shown[entry.kind].has(entry.record_id)
    )
  );
}

/**
 * Sends the whole recipe or post, with its kind and rank added. Entries should come from
 * `submissionsTo`, which passes only those whose record was found among the visible ones.
 */
function showSubmission(world: World, me: StoredUser, entry: StoredSubmission): Submission {
  const { rank, record_id } = entry;
  return entry.kind === 'recipe'
    ? {
        ...showRecipe(world, me, world.store.recipe.need(record_id)),
        submissionType: 'recipe',
        rank,
      }
    : {
        ...showPost(world, me, world.store.review.need(record_id)),
        submissionType: 'review',
        rank,
      };
}

/**
 * Unlike a submission, a winner keeps the id of its entry and holds the record in one of two
 * fields, with the other null. The 0 is only for the type here, since the caller drops entries
 * without a rank.
 */
function showWinner(world: World, me: StoredUser, entry: StoredSubmission): Winner {
  const { id, kind, record_id } = entry;
  return {
    id,
    rank: entry.rank ?? 0,
    recipe: kind === 'recipe' ? showRecipe(world, me, world.store.recipe.need(record_id)) : null,
    review: kind === 'review' ? showPost(world, me, world.store.review.need(record_id)) : null,
  };
}

/**
 * Shared by the suggested, search and tagging calls, so all three match a search in the same way.
 */
function named(ask: Ask): StoredChallenge[] {
  const matches = search(ask);
  return ask.world.store.challenge.filter(({ name, hashtag }) => matches(name, hashtag));
}

export const challenges: Calls = {
  'GET challenge/challenge-filter': ({ world }) => world.store['challenge-tab'].all(),
  'GET challenge/by-status-or-category': (ask) => {
    const name = text(ask.query, 'name');
    // Any `type` other than "status" makes `name` a category.
    const byStatus = text(ask.query, 'type') === 'status';
    const found = ask.world.store.challenge.filter(({ status, categories }) =>
      byStatus ? status === name : categories.includes(name)
    );
    return showPage(ask, found, show);
  },
  'GET challenge/{id}': ({ id, me, world }) => show(world, me, world.store.challenge.need(id)),
  'GET challenge/get-one-by-hashtag': ({ me, query, world }) => {
    // Both sides are put in lower case, so a hashtag is found however it is typed.
    const hashtag = text(query, 'hashtag').toLowerCase();
    const found = world.store.challenge.find((one) => one.hashtag.toLowerCase() === hashtag);
    return show(world, me, found ?? refuse(404));
  },
  'GET challenge/viewed/{id}': ({ id, world }) => {
    world.store.challenge.change(id, { views: world.store.challenge.need(id).views + 1 });
    return ok;
  },
  'GET challenge/submissions-paginated/{id}': (ask) => {
    const { id } = ask.world.store.challenge.need(ask.id);
    return showPage(ask, submissionsTo(ask, id), showSubmission);
  },
  'GET challenge/rank-submissions/{id}': (ask) => {
    const { id } = ask.world.store.challenge.need(ask.id);
    // Lowest rank first. Entries with equal ranks keep the order of `submissionsTo`, newest first,
    // because sorting is stable.
    const ranked = submissionsTo(ask, id)
      .filter(({ rank }) => rank !== null)
      .sort((a, b) => (a.rank ?? 0) - (b.rank ?? 0));
    return showPage(ask, ranked, showWinner);
  },
  'GET challenge/users': (ask): Person[] => {
    const { recipe, review, challenge } = ask.world.store;
    const { id } = challenge.need(number(ask.query, 'challenge_id'));
    // The person is stored in different places: under `publisher` for a recipe, directly on a
    // post. A recipe without a publisher gives undefined, which is dropped below.
    const people = submissionsTo(ask, id).map(({ kind, record_id }) =>
      kind === 'recipe' ? recipe.get(record_id)?.publisher?.user_id : review.get(record_id)?.user_id
    );
    // A set keeps the order of first appearance, so people are listed by their newest submission:
    // 4, 9, 4 becomes 4, 9. Returning an empty list from `flatMap` leaves out an id for which
    // there is no person.
    return [...new Set(people)].flatMap((userId) => person(ask.world, userId ?? null) ?? []);
  },
  'GET challenge/recipes/{id}': (ask) => {
    const { inspiration } = ask.world.store.challenge.need(ask.id);
    return showRecipes(
      ask,
      findRecipes(ask, ({ id }) => inspiration.includes(id))
    );
  },
  'GET challenge/suggested': (ask) =>
    named(ask)
      .filter(
        ({ status, type }) =>
          (type === 2 || type === 3) && status !== 'Upcoming' && status !== 'Completed'
      )
      .slice(0, 10)
      .map((challenge) => show(ask.world, ask.me, challenge)),
  'GET challenge/search': (ask) => showPage(ask, named(ask), show),
  'GET challenge/get-for-tagging': (ask) => showPage(ask, named(ask), show),
  'GET challenge-carousel': (ask) => showPage(ask, ask.world.store.challenge.all(), show),
};
