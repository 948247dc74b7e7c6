/** Posts: cooking stories, recommendations and questions. */
import { number, ok, own, text, type Calls, type World } from '../call';
import type { StoredPost } from '../stored';
import { enter, isOn } from './challenges';
import { putOnTop } from './feed';
import { address, addresses, choice } from './input';
import { forget, react, report, toggle } from './marks';
import { showPost } from './views';

/**
 * A story takes part in each running challenge for stories whose hashtag is in its text. It stays
 * in one that has ended until an edit removes the hashtag.
 */
function challengesIn(
  world: World,
  { id = 0, type, comment }: Pick<StoredPost, 'type' | 'comment'> & { id?: number }
): StoredPost['challenges'] {
  // Questions and recommendations have a type and take part in no challenge, whatever their text
  // says.
  if (type !== null) return [];
  // Reads the submissions, not the post's own list. A new post has no id yet, and the default of 0
  // stands in for it.
  const joined = world.store.submission
    .filter((entry) => entry.kind === 'review' && entry.record_id === id)
    .map((entry) => entry.challenge_id);
  // Takes whole hashtags in lower case: "Crisp #fry, and (#Bake)" gives "#fry" and "#bake", and
  // "#fryday" doesn't count as "#fry". Without any hashtag `match` returns null, hence the empty
  // list.
  const hashtags: string[] = comment.toLowerCase().match(/#[\p{L}\p{N}_]+/gu) ?? [];
  return world.store.challenge
    .filter(({ hashtag }) => hashtags.includes(hashtag.toLowerCase()))
    .filter((one) => joined.includes(one.id) || (one.type !== 2 && isOn(world, one)))
    .map(({ id, hashtag }) => ({ id, challenge_id: id, hashtag }));
}

/**
 * An empty or zero `recipe_id` means a post without a recipe; any other must belong to a stored
 * one. The photos are kept as JSON text.
 */
function readForm({ store }: World, form: Record<string, unknown>) {
  return {
    title: text(form, 'title', ''),
    comment: text(form, 'comment'),
    photos: JSON.stringify(addresses(form, 'photos')),
    video: address(form, 'video'),
    video_thumbnail: address(form, 'video_thumbnail'),
    recipe_id: form['recipe_id'] ? store.recipe.need(number(form, 'recipe_id')).id : null,
  };
}

/**
 * Passes on the complete list after each write, even an empty one, so that an edit can also take
 * the post out of a challenge.
 */
function enterChallenges(world: World, { id, challenges }: StoredPost) {
  const ids = challenges.map(({ challenge_id }) => challenge_id);
  enter(world, 'review', id, ids);
}

export const posts: Calls = {
  'GET review/{id}': ({ id, me, world }) => showPost(world, me, world.store.review.need(id)),
  'POST review/create-submission': ({ body, me, world }) => {
    const type = choice(body, 'type', [1, 2]);
    // All fields are checked before the post is added, so a refused form leaves nothing behind.
    const form = readForm(world, body);
    const post = world.store.review.add({
      ...form,
      type,
      user_id: me.id,
      created_at: world.now().toISOString(),
      challenges: challengesIn(world, { ...form, type }),
    });
    // Has to follow the `add`, as the submissions refer to the id of the new post.
    enterChallenges(world, post);
    putOnTop(world, { review_id: post.id });
    return showPost(world, me, post);
  },
  'POST review/edit/{id}': (ask) => {
    const { me, world } = ask;
    const old = own(ask, world.store.review.need(ask.id));
    // Fields that aren't sent come from the stored post. The type isn't among those read, so an
    // edit can't turn a story into a question.
    const form = readForm(world, { ...old, ...ask.body });
    // The old row brings its id along, which is how challenges that have ended are recognized as
    // already joined.
    const challenges = challengesIn(world, { ...old, ...form });
    const post = world.store.review.change(old.id, { ...form, challenges });
    enterChallenges(world, post);
    return showPost(world, me, post);
  },
  'GET review/delete/{id}': (ask) => {
    const { review } = ask.world.store;
    const { id } = own(ask, review.need(ask.id));
    // Clears the marks, comments, feed rows and submissions that point to the post before the post
    // itself goes.
    forget(ask.world, 'review', id);
    review.remove(id);
    return ok;
  },
  'GET review/report/{id}': (ask) => report(ask, 'review', ask.world.store.review.need(ask.id)),
  'GET review-like/toggle': (ask) => {
    const post = ask.world.store.review.need(number(ask.query, 'review_id'));
    react(ask, 'review', post.id);
    // The post is shown after the reaction is stored, and only the fields about likes are sent
    // back.
    const { id, liked, likes, review_likes } = showPost(ask.world, ask.me, post);
    return { id, liked, likes, review_likes };
  },
  'GET review-save/toggle': (ask) => {
    const { id } = ask.world.store.review.need(number(ask.query, 'review_id'));
    // A second call removes the save again. Unlike a reaction, it notifies nobody.
    toggle(ask, { what: 'save', kind: 'review', record_id: id });
    return ok;
  },
};
