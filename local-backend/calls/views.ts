/**
 * Turns stored records into those of the API: adds counts, the viewer's own marks, and the records
 * that they refer to. Stored fields come last, so that tests can override any of these.
 */
import type * as R from '../../app/models/records';
import { page, type Ask, type World } from '../call';
import type {
  Kinds,
  Mark,
  StoredComment,
  StoredLivestream,
  StoredPost,
  StoredRecipe,
  StoredUser,
} from '../stored';

/**
 * Null stands for a request without a user. `me?.id` is then undefined and equals no stored id, so
 * there are no own marks and no reports that hide anything.
 */
type Viewer = StoredUser | null;

/**
 * Gives null both for a missing id and for a user who is no longer stored, so callers need not
 * tell them apart.
 */
export function person({ store }: World, id: number | null): R.Person | null {
  const user = id === null ? undefined : store.user.get(id);
  return user ? { id: user.id, name: user.name, avatar: user.avatar } : null;
}

/**
 * The kind has to match as well as the id, because a recipe and a post can have the same number.
 */
export function marksOn({ store }: World, what: Mark['what'], kind: Mark['kind'], id: number) {
  return store.mark.filter(
    (mark) => mark.record_id === id && mark.kind === kind && mark.what === what
  );
}

/**
 * 0 means that the viewer has not reacted.
 */
const reactionOf = (me: Viewer, likes: Mark[]): R.Reaction =>
  likes.find((like) => like.user_id === me?.id)?.type ?? 0;

const types = (likes: Mark[]) => likes.map(({ type }) => ({ type }));

/** Leaves out what the user has reported. */
export function visible<T extends { id: number }>(
  { store }: World,
  me: Viewer,
  kind: Mark['kind'],
  records: T[]
): T[] {
  // Only the viewer's own reports of this kind count: reporting recipe 5 hides neither post 5 nor
  // the recipe for others.
  const reported = new Set(
    store.mark
      .filter((mark) => mark.what === 'report' && mark.kind === kind && mark.user_id === me?.id)
      .map((mark) => mark.record_id)
  );
  return records.filter((record) => !reported.has(record.id));
}

/** The livestreams that a user may see in lists. Private ones are only in their owner's. */
export function listedStreams(world: World, me: Viewer): StoredLivestream[] {
  // A deleted stream is left out for its owner too.
  const streams = world.store['live-streaming'].filter(
    ({ deleted, type, user_id }) => !deleted && (type === 1 || user_id === me?.id)
  );
  return visible(world, me, 'live-streaming', streams);
}

/**
 * Returns a new array and leaves the given one alone. Records of the same time are ordered by id,
 * so 7 comes before 4, which keeps pages stable.
 */
export function newestFirst<T extends { id: number; created_at: R.Time }>(records: T[]): T[] {
  return records.toSorted(
    (a, b) => Date.parse(b.created_at) - Date.parse(a.created_at) || b.id - a.id
  );
}

/** One page of stored records, as the caller sees them. */
export function showPage<T, S>(
  ask: Ask,
  records: T[],
  show: (world: World, me: StoredUser, record: T) => S
): R.Paged<S> {
  // Cuts the page out before anything is shown, so the costly lookups in `show` run only for the
  // records on it. Filtering and sorting must be done by the caller beforehand.
  const found = page(ask, records);
  return { ...found, data: found.data.map((record) => show(ask.world, ask.me, record)) };
}

/**
 * Replaces `user_id` with the person, who is null if no longer stored.
 */
export function showComment(world: World, comment: StoredComment): R.Comment {
  const { user_id, ...fields } = comment;
  return { user: person(world, user_id), ...fields };
}

/** The comments on a recipe or a post, oldest first. */
export function commentsOn(world: World, me: Viewer, kind: 'recipe' | 'review', id: number) {
  // The kind picks both the table and the key: 'recipe' reads "recipe-comment" and compares
  // `recipe_id`. The table's name is also the kind under which reports of comments are stored.
  const table = `${kind}-comment` as const;
  const comments = world.store[table].filter((comment) => comment[`${kind}_id`] === id);
  return visible(world, me, table, comments);
}

function showPublisher({ store }: World, publisher: R.Publisher | null): R.Publisher | null {
  // Name and avatar are taken from the user's current record, so a changed name shows on older
  // recipes. If the publisher or the user is missing, the stored value is returned as it is; the 0
  // only stands in for a missing id.
  const user = store.user.get(publisher?.user_id ?? 0);
  return publisher && user
    ? { ...publisher, name: user.name, user: { avatar: user.avatar } }
    : publisher;
}

/**
 * A short form without likes, comments or stories. Posts must use it instead of `showRecipe`,
 * which itself shows posts: the two would otherwise call each other without end.
 */
export function recipeRef(world: World, id: number | null): R.RecipeRef | null {
  const recipe = id === null ? undefined : world.store.recipe.get(id);
  return recipe
    ? {
        id: recipe.id,
        recipename: recipe.recipename,
        is_uploaded: recipe.is_uploaded,
        image_name: recipe.image_name,
        images: recipe.images,
        video_thumbnail: recipe.video_thumbnail,
        publisher: showPublisher(world, recipe.publisher),
      }
    : null;
}

function challengeRef({ store }: World, id: number | null): R.ChallengeRef | null {
  const challenge = id === null ? undefined : store.challenge.get(id);
  if (!challenge) return null;
  const { name, hashtag, short_description, image } = challenge;
  return { id: challenge.id, name, hashtag, short_description, image };
}

export function showRecipe(world: World, me: Viewer, recipe: StoredRecipe): R.Recipe {
  const { store } = world;
  // Takes out fields that must not reach the reply through `...fields`. `seller_ids` can be
  // absent, hence the default.
  const { seller_ids = [], dietaries, allergies, curated, ...fields } = recipe;
  const likes = marksOn(world, 'like', 'recipe', recipe.id);
  const saves = marksOn(world, 'save', 'recipe', recipe.id);
  const comments = commentsOn(world, me, 'recipe', recipe.id);
  // Only posts without a type count as stories of the recipe.
  const stories = store.review.filter((post) => post.recipe_id === recipe.id && post.type === null);
  // The order decides which value wins: stored `fields` replace the computed ones above them,
  // while `publisher` has to follow, or the stored publisher would undo its update. Each story
  // gets `recipe: null`, since it is already inside its recipe. Sellers that are not found are
  // skipped. `comments_length` counts what the viewer can see, but `likes` counts everyone's.
  return {
    user_name: store.user.get(recipe.publisher?.user_id ?? 0)?.user_name ?? '',
    sellers: seller_ids.flatMap((id) => store.seller.get(id) ?? []),
    challenge: challengeRef(world, recipe.challenge_id),
    vendor: store.vendor.get(recipe.vendor_id ?? 0) ?? null,
    likes: likes.length,
    saved: saves.length,
    recipe_likes: types(likes),
    is_liked: reactionOf(me, likes),
    is_favorite: saves.some((save) => save.user_id === me?.id),
    recipe_comments: comments.map((comment) => showComment(world, comment)),
    comments_length: comments.length,
    reviews: newestFirst(visible(world, me, 'review', stories)).map((story) => ({
      ...showPost(world, me, story),
      recipe: null,
    })),
    ...fields,
    publisher: showPublisher(world, recipe.publisher),
  };
}

/**
 * `post` is spread last and whole, so `user_id` and `recipe_id` stay in the reply beside the
 * records they refer to, and a stored count replaces the computed one.
 */
export function showPost(world: World, me: Viewer, post: StoredPost): R.Post {
  const likes = marksOn(world, 'like', 'review', post.id);
  const comments = commentsOn(world, me, 'review', post.id);
  return {
    user: person(world, post.user_id),
    recipe: recipeRef(world, post.recipe_id),
    likes: likes.length,
    review_likes: types(likes),
    liked: reactionOf(me, likes),
    is_saved: marksOn(world, 'save', 'review', post.id).some((save) => save.user_id === me?.id),
    review_comments: comments.map((comment) => showComment(world, comment)),
    comments_length: comments.length,
    ...post,
  };
}

/** A livestream as everyone sees it, without the viewer's own reaction and the host's token. */
export function openLivestream(world: World, me: Viewer, stream: StoredLivestream): R.Livestream {
  // These fields are taken out so that `...fields` does not pass them on.
  const { began, ping, deleted, viewers, film, ...fields } = stream;
  const likes = marksOn(world, 'like', 'live-streaming', stream.id);
  const chat = world.store['live-chat'].filter((said) => said.live_streaming_id === stream.id);
  // The chat is still filtered by the reports of `me`, so the comments and their count can differ
  // between viewers.
  const comments = visible(world, me, 'live-chat', chat);
  // The host is never null here: if the user is not stored, the id remains with an empty name.
  return {
    user: person(world, stream.user_id) ?? { id: stream.user_id, name: '', avatar: null },
    likes_count: likes.length,
    live_streaming_likes: types(likes),
    comments: comments.map((said) => showLiveMessage(world, said)),
    comments_count: comments.length,
    ...fields,
  };
}

/**
 * Adds what depends on the viewer, after the open form so that it wins. For anyone but the host
 * the condition is false, and spreading false adds nothing: the reply then has no `token` key at
 * all, rather than an empty one.
 */
export function showLivestream(world: World, me: Viewer, stream: StoredLivestream): R.Livestream {
  return {
    ...openLivestream(world, me, stream),
    is_liked: reactionOf(me, marksOn(world, 'like', 'live-streaming', stream.id)),
    ...(stream.user_id === me?.id && { token: `host-${stream.channelName}` }),
  };
}

/**
 * `said` comes last and keeps its `user_id`, unlike in `showComment`.
 */
export function showLiveMessage(world: World, said: Kinds['live-chat']): R.LiveMessage {
  return { user: person(world, said.user_id), ...said };
}
