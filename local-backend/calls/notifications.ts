/** The inbox, and the entries that other users' actions add to it. */
import type { Notification } from '../../app/models/records';
import { blankEntry } from '../blank';
import { ok, own, type Ask, type Calls, type World } from '../call';
import type { Kinds } from '../stored';
import { newestFirst, showPage } from './views';

/**
 * The fields of an entry that depend on what happened; the rest come from the blank entry.
 */
type About = Partial<Notification>;

/**
 * Adds an entry without asking who caused it. The check for one's own actions is in `tell`.
 */
export function notify(
  { store, now }: World,
  user_id: number,
  type: Notification['type'],
  about: About
) {
  const created_at = now().toISOString();
  // The order of the spreads matters: `about` comes last, so its fields replace both the defaults
  // and the ones set here.
  store['notification-log'].add({ ...blankEntry(), user_id, type, created_at, ...about });
}

/** Notifies a user of what the caller did. Nobody is notified of their own actions. */
export function tell(
  { me, world }: Ask,
  user_id: number | null,
  { type, ...about }: About & Pick<Notification, 'type'>
) {
  // The owner is null for a recipe without a publisher, and the user may no longer exist. Both end
  // here without an entry.
  if (user_id === null || user_id === me.id || !world.store.user.get(user_id)) return;
  const liked_user = { id: me.id, avatar: me.avatar };
  notify(world, user_id, type, { clickable_text: me.name, liked_user, ...about });
}

/** The owner of a record, and the fields of an inbox entry about it. */
export function subject(
  { store }: World,
  kind: 'recipe' | 'review' | 'live-streaming',
  id: number
): { owner: number | null; about: About } {
  // A few fields of the record are copied into the entry, so that showing the inbox needs no
  // lookup of the recipe or post.
  if (kind === 'recipe') {
    const { is_uploaded, image_name, publisher } = store.recipe.need(id);
    const about = { recipe_id: id, recipe: { is_uploaded, image_name } };
    return { owner: publisher?.user_id ?? null, about };
  }
  if (kind === 'review') {
    const { type, photos, user_id } = store.review.need(id);
    return { owner: user_id, about: { review_id: id, review: { id, type, photos } } };
  }
  return { owner: store[kind].need(id).user_id, about: { live_streaming_id: id } };
}

const inbox = ({ me, world }: Ask) =>
  world.store['notification-log'].filter((entry) => entry.user_id === me.id);

/**
 * Takes `user_id` out of the answer. The first two parameters are unused and only fit the shape
 * that `showPage` calls.
 */
function show(_: World, __: unknown, { user_id, ...entry }: Kinds['notification-log']) {
  return entry;
}

export const notifications: Calls = {
  'GET notification-log': (ask) => showPage(ask, newestFirst(inbox(ask)), show),
  'GET notification-log/is-unread': (ask) => inbox(ask).some((entry) => !entry.is_read),
  'GET notification-log/read/{id}': (ask) => {
    // Marking one entry also sets `is_global_read`, which `read-all` leaves as it is.
    const entries = ask.world.store['notification-log'];
    const { id } = own(ask, entries.need(ask.id));
    entries.change(id, { is_read: true, is_global_read: true });
    return ok;
  },
  'GET notification-log/read-all': (ask) => {
    for (const { id } of inbox(ask))
      ask.world.store['notification-log'].change(id, { is_read: true });
    return ok;
  },
};
