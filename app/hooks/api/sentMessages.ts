/**
 * Which messages of a room are those that were sent from here. The server's reply tells it, but that
 * comes after the message may be listed, and now and then gets lost.
 */
import type { InfiniteData } from '@tanstack/react-query';

import { groupChat } from '@/api/groupChat';
import type { RoomMessage, SentContent } from '@/models/messages';
import type { ChatMessage, Time } from '@/models/records';
import { chatSocket } from '@/services/chatSocket';
import { onSignOut } from '@/services/session';

import { addNewMessage, lastHeard } from './chatCache';
import { ownProfile } from './ownProfile';
import type { Page } from './pagedList';
import { changePending, findPending, pendingIn, type UnsentMessage } from './pendingMessages';
import { queryClient } from './queryClient';
import { gcQueryKeys } from './queryKeys';

const PAGE_SIZE = 25;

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
export function confirm({ roomId, tempId, tempDate, contents }: UnsentMessage, made: ChatMessage) {
  const hasFile = 'url' in contents[0].meta;
  if (findPending(tempId)) sentHere.set(made._id, { tempId, ...(!hasFile && { tempDate }) });
  addNewMessage(roomId, made);
  void changePending(roomId, (all) => all.filter((other) => other.tempId !== tempId));
}

/** When the newest message was written that the server has; with the time of its own clock. */
export async function newestIn(roomId: string): Promise<Time> {
  const query = queryClient.getQueryState<Chats>([gcQueryKeys.roomChats, roomId]);
  const isCurrent = chatSocket.connected && query?.fetchStatus === 'idle' && !query.isInvalidated;
  const cached = isCurrent ? query.data?.pages[0]?.data : undefined;
  const messages = cached ?? (await groupChat.getRoomMessages(roomId, 1, 1)).data.messages;
  const times = messages.map(({ createdAt }) => createdAt);
  return [lastHeard(roomId), ...times].reduce((a, b) => (a > b ? a : b));
}

/** Whether the server has a message after all. */
export async function isThere({ roomId, tempId }: UnsentMessage) {
  for (let page = 1; ; page++) {
    const { messages } = (await groupChat.getRoomMessages(roomId, page, PAGE_SIZE)).data;
    recognise(roomId, messages);
    const message = findPending(tempId);
    if (!message) return true;
    const oldest = messages.at(-1);
    if (!oldest || messages.length < PAGE_SIZE) return false;
    if (oldest.createdAt <= (message.after ?? '')) return false;
  }
}

/** Each message is one of those sent here once, the oldest first. What stood there before never is. */
function recognise(roomId: string, messages: ChatMessage[]) {
  const ownId = String(ownProfile().id);
  for (const message of [...messages].reverse()) {
    const sent = pendingIn(roomId).findLast(
      ({ after, address, contents }) =>
        after !== undefined &&
        message.createdAt > after &&
        message.sender.id === ownId &&
        !sentHere.has(message._id) &&
        isSame(message.contents[0], contents[0], address)
    );
    if (sent) confirm(sent, message);
  }
}

function isSame(there: SentContent, { type, meta }: SentContent, address: string | undefined) {
  if (there.type !== type) return false;
  if ('url' in there.meta) return there.meta.url === address;
  if ('id' in there.meta) return 'id' in meta && there.meta.id === String(meta.id);
  return 'caption' in there.meta && 'caption' in meta && there.meta.caption === meta.caption;
}

queryClient.getQueryCache().subscribe((event) => {
  if (event.type !== 'updated' || event.action.type !== 'success') return;
  const [name, roomId] = event.query.queryKey;
  if (name !== gcQueryKeys.roomChats || pendingIn(String(roomId)).length === 0) return;
  const { pages } = event.query.state.data as Chats;
  recognise(
    String(roomId),
    pages.flatMap(({ data }) => data)
  );
});
