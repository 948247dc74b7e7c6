/**
 * Which messages of a room are those that were sent from here. The server's reply tells it, but that
 * comes after the message may be listed, and now and then gets lost.
 */
import type { InfiniteData } from '@tanstack/react-query';

import { groupChat } from '@/api/groupChat';
import type { RoomMessage } from '@/models/messages';
import type { ChatMessage, MessageContent } from '@/models/records';
import { onSignOut } from '@/services/session';

import { createOnce } from '../createOnce';
import { ownProfile } from '../ownProfile';
import type { Page } from '../pagedList';
import { queryClient } from '../queryClient';
import { gcQueryKeys } from '../queryKeys';
import { addNewMessage, announcedOwn } from './chatCache';
import { changePending, findPending, isOwnerThere, type UnsentMessage } from './pendingMessages';
import { bodyOf, isCurrent } from './roomQueries';

type Chats = InfiniteData<Page<ChatMessage>>;

/** What a message keeps from the time before the server had it, by its id there. */
const sentHere = new Map<string, Pick<RoomMessage, 'tempId' | 'tempDate'>>();
const shown = new WeakMap<ChatMessage, RoomMessage>();
onSignOut('sentMessages', () => sentHere.clear());

/** The row of a message stays the same one when the server has it. */
export function asSent(message: ChatMessage): RoomMessage {
  const kept = sentHere.get(message._id);
  if (!kept) return message;
  const known = shown.get(message) ?? { ...message, ...kept };
  shown.set(message, known);
  return known;
}

/** The server has it: it takes its place among the room's messages. */
function confirm({ roomId, tempId, tempDate, contents }: UnsentMessage, made: ChatMessage) {
  const hasFile = 'url' in contents[0].meta;
  if (findPending(tempId)) sentHere.set(made._id, { tempId, ...(!hasFile && { tempDate }) });
  addNewMessage(roomId, made);
  return changePending(roomId, (all) => all.filter((other) => other.tempId !== tempId));
}

interface Posting {
  message: UnsentMessage;
  isIt: (other: ChatMessage) => boolean;
}
const postings = new Set<Posting>();
onSignOut('postings', () => postings.clear());

/** Posts a message once, whatever becomes of the reply. `onAnswer` runs when others may go on. */
export async function post(
  message: UnsentMessage,
  content: MessageContent,
  onAnswer: () => void
): Promise<void> {
  const { roomId, tempId } = message;
  const read = async () => bodyOf(await groupChat.getRoomMessages(roomId, 1, MOST)).messages ?? [];
  const known = present(roomId) ?? (await read());
  // Since it was written the user may have signed out, or taken it away.
  if (!isOwnerThere() || !findPending(tempId)) return;
  // Without its sender or contents one is none of these, and no reason to stop.
  const isIt = ({ sender, contents, createdAt = '' }: Partial<ChatMessage>, since = '') =>
    sender?.id === String(ownProfile().id) && contents?.[0]?.meta && createdAt >= since
      ? isSame(contents[0], content)
      : false;
  const there = message.isOnce && known.find((other) => isIt(other));
  if (there) return void (await confirm(message, there));
  const since = known.at(-1)?.createdAt;
  const before = new Set(known.map(({ _id }) => _id));
  const posting = {
    message,
    isIt: (other: ChatMessage) => isIt(other, since) && !before.has(other._id),
  };
  postings.add(posting);
  let looks = 0;
  try {
    await createOnce({
      place: `room ${roomId}`,
      what: tempId,
      send: async () => {
        if (!findPending(tempId)) throw new Error('The user has deleted it meanwhile');
        const reply = await groupChat
          .createRoomMessage({ roomId, contents: [content] })
          .finally(onAnswer);
        return { ...reply, data: reply.data?.data };
      },
      read() {
        looks += 1;
        if (looks > 1) onAnswer(); // one that was cut short earlier may be looked for a whole minute
        return read();
      },
      known,
      since,
      isIt,
      onMade: (made) => confirm(message, made),
    });
  } finally {
    postings.delete(posting);
  }
}

const MOST = 100; // messages among which one is looked for

/** The messages that are known to be there, the oldest last, if none can have been missed. */
function present(roomId: string) {
  const chats = queryClient.getQueryData<Chats>([gcQueryKeys.roomChats, roomId]);
  if (!chats || !isCurrent(roomId)) return undefined;
  return [...announcedOwn(roomId), ...chats.pages.flatMap(({ data }) => data)];
}

function isSame({ type, meta }: MessageContent, sent: MessageContent) {
  const isEqual = (name: 'id' | 'url' | 'caption') =>
    (name in meta ? Reflect.get(meta, name) : undefined) ===
    (name in sent.meta ? Reflect.get(sent.meta, name) : undefined);
  return type === sent.type && isEqual('id') && isEqual('url') && isEqual('caption');
}

// A list that is read while a message is being posted may hold it already.
queryClient.getQueryCache().subscribe((event) => {
  if (event.type !== 'updated' || event.action.type !== 'success' || event.action.manual) return;
  const [name, roomId] = event.query.queryKey;
  if (name !== gcQueryKeys.roomChats) return;
  for (const { message, isIt } of postings) {
    if (message.roomId !== roomId || !findPending(message.tempId)) continue;
    const { pages } = event.query.state.data as Chats;
    const made = pages
      .flatMap(({ data }) => data)
      .find((other) => isIt(other) && !sentHere.has(other._id));
    if (made) void confirm(message, made);
  }
});
