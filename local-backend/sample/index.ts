/** The sample data that the back end starts with: everything relative to `now`, always the same. */
import type { Sample } from '../stored';
import { challenges, submissions } from './challenges';
import { comments } from './comments';
import { diets } from './diets';
import { events } from './events';
import { finds } from './finds';
import { frame } from './frame';
import { inbox } from './inbox';
import { shopCategories } from './ingredients';
import { livestreams } from './livestreams';
import { marks } from './marks';
import { people } from './people';
import { posts } from './posts';
import { recipes } from './recipes';
import { rooms } from './rooms';
import { brandsAndGrocers, groceries } from './shop';
import { tags } from './tags';
import { feed } from './timeline';

/**
 * The order of the calls follows what each needs: recipes need users, posts need recipes, and
 * submissions need both. Only then can the entries be written back into recipes and posts, and the
 * later helpers get those finished lists.
 */
export function sample(origin: string, now: Date): Sample {
  const at = frame(origin, now);
  const user = people(at);
  const { recipe: cooked, ingredient } = recipes(at, user);
  const posted = posts(at, cooked);
  const submission = submissions(at, cooked, posted);
  // The kind must be compared too, since a recipe and a post can share an id. If a record was
  // entered more than once, the first entry counts.
  const entryOf = (kind: 'recipe' | 'review', id: number) =>
    submission.find((entry) => entry.kind === kind && entry.record_id === id);
  // A recipe that was entered takes the challenge and the time of its entry. One without an entry
  // keeps its time and gets null as its challenge.
  const recipe = cooked.map((one) => {
    const { challenge_id = null, created_at = one.created_at } = entryOf('recipe', one.id) ?? {};
    return { ...one, challenge_id, created_at };
  });
  // Posts take over only the time of their entry.
  const review = posted.map((one) => {
    const { created_at = one.created_at } = entryOf('review', one.id) ?? {};
    return { ...one, created_at };
  });
  // The challenges are taken out by name because the inbox needs them; the other lists go straight
  // into the result.
  const { challenge, ...challengeTabs } = challenges(at);
  // The helpers get `user` in id order, not the rearranged list stored here. finds looks users up
  // by position, so handing it the rearranged one would mix up everyone after user 12.
  return {
    // Who has neither name nor picture comes last.
    user: [...user.filter(({ id }) => id !== 12), ...user.filter(({ id }) => id === 12)],
    recipe,
    ingredient,
    review,
    submission,
    challenge,
    ...challengeTabs,
    ...tags(at),
    dietary: diets(),
    'shop-category': shopCategories(at),
    ...comments(at, user, recipe, review),
    mark: marks(at, recipe, review),
    feed: feed(recipe, review),
    ...finds(at, user),
    ...brandsAndGrocers(at, recipe),
    ...groceries(ingredient),
    ...events(at),
    ...livestreams(at),
    ...rooms(at, user),
    'notification-log': inbox(at, { user, recipe, review, challenge }),
  };
}
