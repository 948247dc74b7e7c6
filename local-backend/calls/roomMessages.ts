/** The messages of chat rooms, announcements included. */
import type { ChatMessage, MessageContent, MessageTag } from '../../app/models/records';
import { malformed, number, ok, refuse, text, type Ask, type Calls, type World } from '../call';
import type { StoredRoomMember, StoredRoomMessage } from '../stored';
import { address, filled, list, object } from './input';
import { activeIn, face, need, needReader, part } from './rooms';

/**
 * Picks the content types whose `meta` holds users, so a new kind of announcement in the records
 * is accepted here without a change.
 */
type Announcement = Extract<MessageContent, { meta: { users: unknown } }>['type'];

/**
 * Leaves out the room and the list of users who hid the message. The sender's name is looked up at
 * each call, so old messages show the current name, or an empty one if the user is gone.
 */
function show(world: World, message: StoredRoomMessage): ChatMessage {
  const { id, createdAt, pinned, contents, sender_id } = message;
  const { displayName } = face(world, sender_id);
  const sender = { id: String(sender_id), displayName };
  return { _id: String(id), createdAt, pinned, sender, contents };
}

/**
 * The messages that a member may read, newest first. Removed members see those before the removal.
 */
export function messagesFor({ store }: World, { room_id, user_id, removed }: StoredRoomMember) {
  // Without a removal the limit is Infinity, which every valid date passes. A message stored in
  // the same millisecond as the removal is still readable. Messages of equal time are ordered by
  // id, the higher first, which keeps pages stable.
  const until = removed ? Date.parse(removed.at) : Infinity;
  return store['room-message']
    .filter(
      (one) =>
        one.room_id === room_id &&
        !one.hidden_for.includes(user_id) &&
        Date.parse(one.createdAt) <= until
    )
    .sort((a, b) => Date.parse(b.createdAt) - Date.parse(a.createdAt) || b.id - a.id);
}

/** Stores a message of the caller and sends it to every active member. */
function post({ me, world }: Ask, room_id: number, content: MessageContent): ChatMessage {
  // The message is stored before it is sent, because members need its id. Callers check the right
  // to post; this function doesn't.
  const stored = world.store['room-message'].add({
    room_id,
    sender_id: me.id,
    createdAt: world.now().toISOString(),
    pinned: null,
    contents: [content],
    hidden_for: [],
  });
  const message = show(world, stored);
  // Removed members are left out, but the caller is included if active.
  const members = activeIn(world, room_id).map((member) => member.user_id);
  world.toRoom(room_id, members, message);
  return message;
}

/** Announces in a room that the caller has added, removed or promoted these users. */
export function announce(ask: Ask, roomId: number, type: Announcement, userIds: number[]) {
  // The names and pictures are stored within the announcement, so it keeps showing them as they
  // were at that moment, unlike the sender's name in `show`.
  const users = userIds.map((userId) => face(ask.world, userId));
  return post(ask, roomId, { type, meta: { users } });
}

/** Reads the content of a message. Users can't send announcements. */
function readContent(body: Record<string, unknown>): MessageContent {
  const contents = list(body, 'contents');
  // The request carries a list, but it must hold exactly one content; none or two are malformed.
  if (contents.length !== 1) malformed('contents');
  const sent = object(contents[0], 'contents');
  const meta = object(sent['meta'], 'meta');
  const type = text(sent, 'type');
  // Tags are read before the type is looked at, so a malformed tag refuses the message even if its
  // type would drop the tags.
  const tags = sent['tags'] ? list(sent, 'tags').map(readTag) : [];
  switch (type) {
    case 'text':
      return { type, meta: { caption: filled(meta, 'caption') }, tags };
    case 'image':
    // The url is required here and the caption may be empty, the reverse of a text message, which
    // is nothing without its caption.
    case 'video': {
      const url = address(meta, 'url') ?? malformed('url');
      return { type, meta: { caption: text(meta, 'caption', ''), url }, tags };
    }
    case 'recipe':
    case 'cookingStory':
    case 'challenge':
    case 'event':
    // The id passes through `number` and back, so it must be numeric although it is stored as a
    // string.
    case 'liveStream': {
      const id = String(number(meta, 'id'));
      return { type, meta: { id, caption: text(meta, 'caption', '') }, tags: [] };
    }
    // Announcement types end here too, which keeps them reserved for `announce`.
    default:
      return malformed('type');
  }
}

/**
 * The tag's id is what a caption names between its `<##>` marks; `summary` uses it to find the
 * tag's own caption.
 */
function readTag(sent: unknown): MessageTag {
  const tag = object(sent, 'tags');
  const id = filled(tag, 'id');
  const meta = object(tag['meta'], 'meta');
  const caption = text(meta, 'caption');
  switch (tag['type']) {
    case 'link':
      return { id, type: 'link', meta: { caption, url: filled(meta, 'url') } };
    case 'recipe':
      return { id, type: 'recipe', meta: { id: String(number(meta, 'id')), caption } };
    default:
      return malformed('tags');
  }
}

/** A message as plain text, for the push. */
function summary(content: MessageContent): string {
  // Announcements have no tags, and give an empty text.
  if (!('tags' in content)) return '';
  const tags: MessageTag[] = content.tags ?? [];
  // Puts tag captions in place of marks: "Try <##>a1<##>!" with a tag a1 captioned "Soto" becomes
  // "Try Soto!". Without such a tag the bare id stays. The match is lazy, or two marks in one
  // caption would be taken as one.
  const caption = content.meta.caption.replace(
    /<##>(.*?)<##>/g,
    (_, id) => tags.find((tag) => tag.id === id)?.meta.caption ?? id
  );
  return caption || (content.type === 'video' ? 'Video' : 'Photo');
}

/** The message in the request, or 404 if it is in another room. */
function named({ body, world }: Ask): StoredRoomMessage {
  // Both ids come from the request. Comparing them matters because `pin` checks the role in the
  // room that the request names, and an admin of one room could otherwise pin in another.
  const message = world.store['room-message'].need(number(body, 'messageId'));
  return message.room_id === number(body, 'roomId') ? message : refuse(404);
}

/**
 * Pins with a time, or unpins with null. The role is checked before the message is looked up.
 */
function pin(ask: Ask, pinned: StoredRoomMessage['pinned']) {
  need('admin', ask, number(ask.body, 'roomId'));
  const message = ask.world.store['room-message'].change(named(ask).id, { pinned });
  return { data: show(ask.world, message) };
}

export const roomMessages: Calls = {
  'GET v1/gc/rooms/{roomId}/messages': (ask) => {
    // Access is checked first, then the readable messages are cut to a page, so that senders are
    // looked up just for that page.
    const messages = part(ask, messagesFor(ask.world, needReader(ask, ask.id)));
    return { messages: messages.map((message) => show(ask.world, message)) };
  },
  'GET v1/gc/rooms/{roomId}/messages/pinned': (ask) => {
    // The empty date would parse to NaN and spoil the sort, but the filter below lets no unpinned
    // message reach it.
    const pinnedAt = ({ pinned }: StoredRoomMessage) => Date.parse(pinned?.at ?? '');
    // The order follows the time of pinning, so an old message that was pinned last comes first.
    const pinned = messagesFor(ask.world, needReader(ask, ask.id))
      .filter((message) => message.pinned)
      .sort((a, b) => pinnedAt(b) - pinnedAt(a));
    return { messages: pinned.map((message) => show(ask.world, message)) };
  },
  'POST v1/gc/rooms/messages': (ask) => {
    const { body, me, world } = ask;
    // Asks for an active member, so someone who was removed can still read but not write.
    const { room_id } = need('member', ask, number(body, 'roomId'));
    // Content is read before anything is stored or counted, so a malformed message leaves no
    // trace.
    const content = readContent(body);
    const message = post(ask, room_id, content);
    // The sender's own counter stays as it is. Announcements don't pass here, so they raise no
    // counter and send no push.
    for (const { id, unread, user_id } of activeIn(world, room_id))
      if (user_id !== me.id) world.store['room-member'].change(id, { unread: unread + 1 });
    const { picture, title } = world.store.room.need(room_id);
    const roomId = String(room_id);
    world.push(
      { topic: `${roomId}_message_notif` },
      {
        as: 'arrive',
        notification: { title, body: `${me.name}: ${summary(content)}` },
        data: {
          type: 'message_notification',
          senderId: String(me.id),
          roomId,
          id: roomId,
          goto: 'Group Chat',
          largeIcon: picture,
        },
      }
    );
    return { data: message };
  },
  'DELETE v1/gc/rooms/messages': (ask) => {
    const { body, me, world } = ask;
    const message = named(ask);
    const whom = text(body, 'for');
    if (whom === 'everyone') {
      // Active members may remove their own messages for everyone; for those of others the caller
      // must be an admin or the owner.
      need(message.sender_id === me.id ? 'member' : 'admin', ask, message.room_id);
      world.store['room-message'].remove(message.id);
    } else if (whom === 'myself') {
      // Hiding needs just a membership of any status, so removed members can tidy what they still
      // read. The record stays, and `messagesFor` skips it for this user.
      needReader(ask, message.room_id);
      const hidden_for = [...message.hidden_for, me.id];
      world.store['room-message'].change(message.id, { hidden_for });
    } else malformed('for');
    return ok;
  },
  'POST v1/gc/rooms/messages/pin': (ask) => pin(ask, { at: ask.world.now().toISOString() }),
  'POST v1/gc/rooms/messages/unpin': (ask) => {
    pin(ask, null);
    return ok;
  },
};
