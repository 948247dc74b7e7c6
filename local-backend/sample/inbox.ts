/** The notifications of the main account: one of every type, 1 and 9 twice. Five are from today. */
import type { Notification } from '../../app/models/records';
import { NotificationKind } from '../../app/utils/notificationKind';
import { blankEntry } from '../blank';
import type { Sample, StoredChallenge, StoredPost, StoredRecipe, StoredUser } from '../stored';
import type { Frame } from './frame';

/**
 * The records that notifications point to. They must be the final ones, since names, pictures and
 * photos are copied from them into the entries.
 */
interface Known {
  user: StoredUser[];
  recipe: StoredRecipe[];
  review: StoredPost[];
  challenge: StoredChallenge[];
}

/**
 * Entries are written newest first with only what sets them apart; id, owner, time and read state
 * are worked out from their position at the end. Names and pictures are looked up in `known`.
 */
export function inbox(frame: Frame, known: Known): Sample['notification-log'] {
  // Searches by id and not by position, so the order of the records doesn't matter. Gives
  // undefined if there is none.
  const byId = <T extends { id: number }>(records: T[], id: number) =>
    records.find((record) => record.id === id);
  // The fields for the member who did something: `by(11)` gives "Kirana" as the clickable text,
  // and her id and avatar. For an unknown id the text is empty and the avatar null, but the id
  // stays.
  const by = (id: number) => {
    const user = byId(known.user, id);
    return { clickable_text: user?.name ?? '', liked_user: { id, avatar: user?.avatar ?? null } };
  };
  // Each of these gives the id of a record together with the few fields of it that are nested in
  // the notification. Spreading two of them, as the first mention does, points one entry to both a
  // post and a recipe.
  const on = {
    recipe(id: number) {
      // The defaults step in when the recipe isn't found or lacks the field. A null that is stored
      // stays null.
      const { is_uploaded = 1, image_name = null } = byId(known.recipe, id) ?? {};
      return { recipe_id: id, recipe: { is_uploaded, image_name } };
    },
    post(id: number) {
      // Photos are JSON text, so the fallback is the text of an empty list and not an array.
      const { type = null, photos = '[]' } = byId(known.review, id) ?? {};
      return { review_id: id, review: { id, type, photos } };
    },
    challenge(id: number) {
      // A challenge that isn't found gives an empty image, not null.
      return { challenge_id: id, challenge: { image: byId(known.challenge, id)?.image ?? '' } };
    },
  };

  // The order matters: it decides id, time and read state. An entry added among the first five
  // pushes the fifth out of today and makes it read.
  const newestFirst: (Partial<Notification> & Pick<Notification, 'type'>)[] = [
    {
      type: NotificationKind.postReaction,
      body: 'thinks that your post is pretty',
      ...by(11),
      ...on.post(12),
    },
    {
      type: NotificationKind.challengeNews,
      clickable_text: 'The Great Home Bake',
      body: 'ends in three days. One more cake?',
      ...on.challenge(1),
    },
    {
      type: NotificationKind.commentMention,
      body: 'mentioned you in a comment',
      ...by(2),
      ...on.post(7),
      ...on.recipe(5),
    },
    {
      type: NotificationKind.recipeReaction,
      body: 'will make your recipe',
      ...by(20),
      ...on.recipe(1),
    },
    {
      type: NotificationKind.livestreamLike,
      body: 'loved your livestream',
      ...by(15),
      live_streaming_id: 11,
    },
    {
      type: NotificationKind.challengeNews,
      clickable_text: 'What Did You Cook Today?',
      body: 'has 40 new entries since yesterday.',
      is_global_read: true,
      ...on.challenge(4),
    },
    {
      type: NotificationKind.recipeComment,
      body: 'commented on your recipe',
      ...by(33),
      ...on.recipe(1),
    },
    {
      type: NotificationKind.commentMention,
      body: 'mentioned you in a comment',
      ...by(11),
      ...on.recipe(55),
    },
    {
      type: NotificationKind.postComment,
      body: 'commented on your post',
      ...by(22),
      ...on.post(16),
    },
    {
      type: NotificationKind.likeCount,
      clickable_text: '14 people',
      body: ' reacted to your post this week',
      ...on.post(13),
    },
    {
      type: NotificationKind.newCookingStories,
      clickable_text: '12 new cooking stories',
      body: 'are waiting for you',
    },
    {
      type: NotificationKind.challengeUpdate,
      clickable_text: 'Soup for the Soul',
      body: 'is over. Thank you for 4 bowls of comfort!',
      ...on.challenge(3),
    },
    {
      type: NotificationKind.recipe,
      body: 'New recipe: Rendang. Clear your afternoon.',
      ...on.recipe(55),
    },
    { type: 12, body: 'This one has no place in the list.' },
    {
      type: NotificationKind.eventStarted,
      clickable_text: 'Rendang from Scratch',
      body: '',
      event_id: 1,
      event: { banner_image: 'event-rendang-from-scratch.jpg' },
    },
    {
      type: NotificationKind.challengeWinner,
      title: 'You won!',
      body: 'Your Chicken Soup is among the winners of Soup for the Soul.',
      ...on.challenge(3),
    },
    {
      type: NotificationKind.topCollection,
      title: 'Soup for Rainy Days',
      body: 'Sixteen bowls for the next cloudburst.',
      occasion_id: 6,
    },
    {
      type: NotificationKind.rejectedRequest,
      title: 'Secret Supper Club',
      body: 'The group is full at the moment. Try again next month!',
      picture: frame.file('uploads/nasi-tumpeng-room.jpg'),
    },
    {
      type: NotificationKind.signUp,
      clickable_text: 'Welcome, Ana!',
      body: ' Your kitchen has just grown.',
    },
  ];
  // With 19 entries the first gets id 19 and the last id 1, so a higher id is always newer. The
  // first five are 1 to 5 minutes old and unread; from index 5 on an entry is two days older per
  // place, so index 5 is ten days old and index 18 thirty-six. An entry's own fields come last and
  // win over the blank ones and these.
  return newestFirst.map((fields, index) => ({
    ...blankEntry(),
    id: newestFirst.length - index,
    user_id: 1,
    created_at: index < 5 ? frame.at(0, -1 - index) : frame.at(-2 * index),
    is_read: index >= 5,
    ...fields,
  }));
}
