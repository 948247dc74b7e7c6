/**
 * Matches the messages of a room with those that were sent from here. The reply says which one it
 * is, but it may get lost, or come after the message is listed already.
 */
import type { InfiniteData } from '@tanstack/react-query';

import { groupChat } from '@/api/groupChat';
import type { RoomMessage } from '@/models/messages';
import type { ChatMessage, MessageContent } from '@/models/records';
import { onSignOut } from '@/services/session';

import type { Page } from '../cache/page';
import { queryClient } from '../cache/queryClient';
import { gcQueryKeys } from '../cache/queryKeys';
import { ownProfile } from '../ownProfile';
import { createOnce } from '../publishing/createOnce';
import { addNewMessage } from './chatCache';
import { changePending, findPending, isOwnerThere, type UnsentMessage } from './pendingMessages';
import { announcedOwn } from './roomEvents';
import { bodyOf, isCurrent } from './roomQueries';

type Chats = InfiniteData<Page<ChatMessage>>;

/** The temporary id and time of each sent message, by its id on the server. */
const sentHere = new Map<string, Pick<RoomMessage, 'tempId' | 'tempDate'>>();
const shown = new WeakMap<ChatMessage, RoomMessage>();
onSignOut('sentMessages', () => sentHere.clear());

/**
 * Keeps the temporary id as the row's key: with another one the row would be mounted again and
 * flicker.
 */
export function asSent(message: ChatMessage): RoomMessage {
  const kept = sentHere.get(message._id);
  if (!kept) return message;
  const known = shown.get(message) ?? { ...message, ...kept };
  shown.set(message, known);
  return known;
}

/** The server has it: moves it from the unsent messages to the room's. */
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

/**
 * Sends a message once, even if the reply gets lost. `onAnswer` runs when the next message may go.
 */
export async function post(
  message: UnsentMessage,
  content: MessageContent,
  onAnswer: () => void
): Promise<void> {
  const { roomId, tempId } = message;
  const read = async () => bodyOf(await groupChat.getRoomMessages(roomId, 1, MOST)).messages ?? [];
  const known = present(roomId) ?? (await read());
  // The user may have signed out or deleted it meanwhile.
  if (!isOwnerThere() || !findPending(tempId)) return;
  // A message without sender or contents can't be this one, and mustn't stop the search.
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
      list: `room ${roomId}`,
      key: tempId,
      send: async () => {
        if (!findPending(tempId)) throw new Error('The user has deleted it meanwhile');
        const reply = await groupChat
          .createRoomMessage({ roomId, contents: [content] })
          .finally(onAnswer);
        return { ...reply, data: reply.data?.data };
      },
      read() {
        looks += 1;
        if (looks > 1) onAnswer(); // looking for a message whose reply was lost may take a minute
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

const MOST = 100; // messages to search

/** The loaded messages, oldest last, if none can be missing. */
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

// A list that was fetched while a message was being sent may hold it already.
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
