/** The sample data that the back end starts with: everything relative to `now`, always the same. */
import type { Sample } from '../stored';
import { catalogue } from './catalogue';
import { diets } from './diets';
import { frame } from './frame';
import { shopCategories } from './ingredients';
import { people } from './people';
import { recipes } from './recipes';
import { feed } from './timeline';

export function sample(origin: string, now: Date): Sample {
  const at = frame(origin, now);
  const user = people(at);
  return {
    user,
    ...recipes(at, user),
    ...catalogue(at),
    review: [],
    'recipe-comment': [],
    'review-comment': [],
    mark: [],
    feed: feed(),
    dietary: diets(),
    'recipe-filter': [],
    'dynamic-section': [],
    'featured-chef': [],
    'search-log': [],
    'popular-search': [],
    'shop-category': shopCategories(at),
    'shopping-item': [],
    'my-list': [],
    vendor: [],
    seller: [],
    product: [],
    banner: [],
    challenge: [],
    'challenge-tab': [],
    submission: [],
    event: [],
    'event-tab': [],
    'live-streaming': [],
    'live-chat': [],
    'notification-log': [],
    'carousel-user': [],
    room: [],
    'room-member': [],
    'room-request': [],
    'room-message': [],
  };
}
