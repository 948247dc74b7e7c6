/** Users' marks on records: reactions, saves, reports, views and interest in events. */
import type { Reaction } from '../../app/models/records';
import { NotificationKind } from '../../app/utils/notificationKind';
import { ok, type Ask, type World } from '../call';
import type { Mark } from '../stored';
import { choice } from './input';
import { subject, tell } from './notifications';

type About = Pick<Mark, 'what' | 'kind'> & { record_id: number };

const ownMark = ({ me, world }: Ask, about: About) =>
  world.store.mark.find(
    (mark) =>
      mark.record_id === about.record_id &&
      mark.kind === about.kind &&
      mark.what === about.what &&
      mark.user_id === me.id
  );

/**
 * Adds a mark. The same one again removes it, and another type replaces it. Returns whether the
 * user had none there before.
 */
export function toggle(ask: Ask, about: About, type: Reaction = 0): boolean {
  const { mark } = ask.world.store;
  const old = ownMark(ask, about);
  if (!old) addMark(ask, about, type);
  else if (old.type === type) mark.remove(old.id);
  else mark.change(old.id, { type });
  return !old;
}

const told = {
  recipe: { type: NotificationKind.recipeReaction, body: 'reacted to your recipe' },
  review: { type: NotificationKind.postReaction, body: 'reacted to your post' },
  'live-streaming': { type: NotificationKind.livestreamLike, body: 'reacted to your livestream' },
};

/** Reacts with the call's `type`, a quick heart when it has none. */
export function react(ask: Ask, kind: keyof typeof told, record_id: number) {
  const type = choice(ask.query, 'type', [1, 2, 3, 4, 5]) ?? 2;
  if (toggle(ask, { what: 'like', kind, record_id }, type)) {
    const { owner, about } = subject(ask.world, kind, record_id);
    tell(ask, owner, { ...told[kind], ...about });
  }
}

export function report(ask: Ask, kind: Mark['kind'], record: { id: number }) {
  const about: About = { what: 'report', kind, record_id: record.id };
  if (!ownMark(ask, about)) addMark(ask, about);
  return ok;
}

/** Puts a recipe on top of those that the caller has viewed. */
export function view(ask: Ask, record_id: number) {
  const about: About = { what: 'view', kind: 'recipe', record_id };
  const old = ownMark(ask, about);
  if (old) ask.world.store.mark.remove(old.id);
  addMark(ask, about);
  return ok;
}

function addMark({ me, world }: Ask, about: About, type: Reaction = 0) {
  world.store.mark.add({ ...about, user_id: me.id, type, at: world.now().toISOString() });
}

/** What a user has marked, newest first. */
export const markedBy = (
  { store }: World,
  user_id: number,
  what: Mark['what'],
  kind: Mark['kind']
) =>
  store.mark
    .filter((mark) => mark.user_id === user_id && mark.what === what && mark.kind === kind)
    .toSorted((a, b) => Date.parse(b.at) - Date.parse(a.at) || b.id - a.id);

/**
 * Removes everything that refers to a deleted recipe or post. Likes of a recipe stay, without it.
 */
export function forget({ store }: World, kind: 'recipe' | 'review', id: number) {
  for (const mark of store.mark.filter((one) => one.kind === kind && one.record_id === id)) {
    if (kind === 'recipe' && mark.what === 'like') store.mark.change(mark.id, { record_id: null });
    else store.mark.remove(mark.id);
  }
  const comments = store[`${kind}-comment`];
  for (const comment of comments.filter((one) => one[`${kind}_id`] === id))
    comments.remove(comment.id);
  for (const row of store.feed.filter((one) => one[`${kind}_id`] === id)) store.feed.remove(row.id);
  for (const entry of store.submission.filter((one) => one.kind === kind && one.record_id === id))
    store.submission.remove(entry.id);
}
