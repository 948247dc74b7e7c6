/** Who liked, saved, viewed and joined what. */
import type { Reaction } from '../../app/models/records';
import type { Mark, StoredPost, StoredRecipe } from '../stored';
import type { Frame } from './frame';

/** What the main account has marked: 21 liked recipes, 12 saved, 12 viewed, and some posts. */
const own = {
  liked: [5, 9, 12, 55, 123, 2, 7, 13, 16, 19, 31, 46, 52, 64, 73, 88, 95, 101, 112, 126, 137],
  saved: [5, 9, 55, 123, 23, 34, 47, 58, 79, 90, 106, 118],
  viewed: [55, 5, 123, 9, 23, 12, 47, 31, 88, 64, 101, 42],
  likedPosts: [7, 18, 22, 23, 25, 31, 40],
  savedPosts: [7, 15, 22, 26, 29, 35, 41, 46],
};

/** Their counts are known: 3 likes and 2 saves. */
const counted = 42;

/**
 * Collects the marks group by group and numbers them at the end. The ids of recipes and posts are
 * taken from the lists given, those of streams and events are written out here.
 */
export function marks(frame: Frame, recipes: StoredRecipe[], posts: StoredPost[]): Mark[] {
  // Without ids, as these follow from the final order.
  const all: Omit<Mark, 'id'>[] = [];
  // `place` is the position within a group. It sets the time and, for likes, the reaction too.
  const mark = (
    user_id: number,
    what: Mark['what'],
    kind: Mark['kind'],
    record_id: number | null,
    place: number
  ) => {
    // Likes get a reaction from 1 to 5, everything else 0. Recipe 12 at place 2 gives 1 + 14 % 5 =
    // 5.
    const type = what === 'like' ? ((1 + ((place + (record_id ?? 0)) % 5)) as Reaction) : 0;
    // The first of a group is 30 minutes old and each later one 95 minutes older, so place 2 is
    // 220 minutes ago.
    all.push({ user_id, what, kind, record_id, type, at: frame.at(0, -30 - place * 95) });
  };

  own.liked.forEach((id, place) => mark(1, 'like', 'recipe', id, place));
  // A like whose recipe is null; it counts as 0 in the reaction, which gives 3.
  mark(1, 'like', 'recipe', null, 12);
  own.saved.forEach((id, place) => mark(1, 'save', 'recipe', id, place));
  own.viewed.forEach((id, place) => mark(1, 'view', 'recipe', id, place));
  own.likedPosts.forEach((id, place) => mark(1, 'like', 'review', id, place));
  own.savedPosts.forEach((id, place) => mark(1, 'save', 'review', id, place));
  // User 2 also saves recipe 42. With the single save that the loop below gives it, that makes the
  // 2 saves stated for `counted`.
  [1, 5, 9, 42, 55, 70, 123].forEach((id, place) => mark(2, 'save', 'recipe', id, place));

  /** Some of the plain members, others for each record. */
  const members = (count: number, id: number) =>
    Array.from({ length: count }, (_, index) => 16 + ((id * 13 + index * 7) % 45));
  // The members picked for a record are users 16 to 60. Steps of 7 repeat only after 45 picks, and
  // no count here gets that far, so nobody marks a record twice.
  for (const { id } of recipes) {
    // From 3 to 21 likes: recipe 1 gets 10. Recipe 24 gets none.
    const likes = id === counted ? 3 : id === 24 ? 0 : 3 + ((id * 7) % 19);
    // From 0 to 5 saves. The picks below start from `id + 1`, so the savers aren't simply the
    // first of the likers.
    const saves = id === counted ? 1 : (id * 3) % 6;
    members(likes, id).forEach((user, place) => mark(user, 'like', 'recipe', id, place));
    members(saves, id + 1).forEach((user, place) => mark(user, 'save', 'recipe', id, place));
  }
  for (const { id } of posts)
    members(4 + ((id * 11) % 17), id).forEach((user, place) =>
      mark(user, 'like', 'review', id, place)
    );
  // These streams have ended; the likes grow with the number, from 15 for stream 6 to 27 for
  // stream 18.
  for (const stream of [6, 12, 13, 14, 15, 16, 17, 18])
    members(9 + stream, stream).forEach((user, place) =>
      mark(user, 'like', 'live-streaming', stream, place)
    );
  // User 1 is never among the picked members, so this can't double one of the marks below.
  mark(1, 'interest', 'event', 4, 0);
  for (let event = 1; event <= 15; event++)
    members(5 + ((event * 11) % 23), event).forEach((user, place) =>
      mark(user, 'interest', 'event', event, place)
    );
  // Numbered in the order of making, not by time.
  return all.map((fields, index) => ({ id: index + 1, ...fields }));
}
