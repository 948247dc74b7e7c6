/** The sample data that the back end starts with: everything relative to `now`, always the same. */
import type { Sample } from '../stored';
import { catalogue } from './catalogue';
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
import { feed } from './timeline';

export function sample(origin: string, now: Date): Sample {
  const at = frame(origin, now);
  const user = people(at);
  const { recipe: cooked, ingredient } = recipes(at, user);
  const review = posts(at, cooked);
  const submission = submissions(cooked, review);
  const recipe = cooked.map((one) => {
    const entry = submission.find(
      ({ kind, record_id }) => kind === 'recipe' && record_id === one.id
    );
    return { ...one, challenge_id: entry?.challenge_id ?? null };
  });
  const { challenge, ...challengeTabs } = challenges(at);
  return {
    user,
    recipe,
    ingredient,
    review,
    submission,
    challenge,
    ...challengeTabs,
    ...catalogue(at),
    dietary: diets(),
    'shop-category': shopCategories(at),
    ...comments(at, recipe, review),
    mark: marks(at, recipe, review),
    feed: feed(),
    ...finds(at, user),
    ...brandsAndGrocers(at),
    ...groceries(ingredient),
    ...events(at),
    ...livestreams(at),
    ...rooms(at, user),
    'notification-log': inbox(at, { user, recipe, review, challenge }),
  };
}
