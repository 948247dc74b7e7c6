/**
 * Sends what the user writes or shares into chat rooms, whatever screen is open. Each message shows in
 * its room at once, and stays there until the server has it.
 */
import { useSyncExternalStore } from 'react';

import { groupChat } from '@/api/groupChat';
import type { PendingMessage, SentContent } from '@/models/messages';
import type { MessageContent } from '@/models/records';
import { submitSentry } from '@/services/crashReports';
import { uploadImages, uploadVideos } from '@/services/uploads';
import { genRanHex } from '@/utils/numbers';

import { addNewMessage } from './chatCache';

/** What each room's user has sent, newest first, as long as the server doesn't have it. */
const unsent = new Map<string, PendingMessage[]>();
const listeners = new Set<() => void>();
const none: PendingMessage[] = [];

function setUnsent(roomId: string, change: (messages: PendingMessage[]) => PendingMessage[]) {
  unsent.set(roomId, change(unsent.get(roomId) ?? none));
  listeners.forEach((listener) => listener());
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export const usePendingMessages = (roomId: string) =>
  useSyncExternalStore(subscribe, () => unsent.get(roomId) ?? none);

/** The first of them stands at the newest end of the room. */
export function sendMessages(roomId: string, contents: SentContent[]) {
  const tempDate = new Date().toISOString();
  const messages = contents.map((content): PendingMessage => ({
    tempId: genRanHex(18),
    tempDate,
    roomId,
    contents: [content],
    isSending: true,
  }));
  setUnsent(roomId, (others) => [...messages, ...others]);
  void messages.reduceRight(
    (before, message) => before.then(() => send(message)),
    Promise.resolve()
  );
}

const find = (tempId: string) =>
  [...unsent.values()].flat().find((message) => message.tempId === tempId);

/** Tries a failed message again. */
export function retryMessage(tempId: string) {
  const message = find(tempId);
  if (!message || message.isSending) return;
  setFields(message, { isSending: true });
  void send(message);
}

/** Takes a message that isn't sent off this device. */
export function dropMessage(tempId: string) {
  const message = find(tempId);
  if (message) remove(message);
}

const remove = ({ roomId, tempId }: PendingMessage) =>
  setUnsent(roomId, (all) => all.filter((other) => other.tempId !== tempId));

const setFields = ({ roomId, tempId }: PendingMessage, fields: Partial<PendingMessage>) =>
  setUnsent(roomId, (all) =>
    all.map((other) => (other.tempId === tempId ? { ...other, ...fields } : other))
  );

async function send(message: PendingMessage) {
  const { roomId, contents, tempId } = message;
  try {
    const content = await storeMedia(contents[0]);
    const { data } = await groupChat.createRoomMessage({ roomId, contents: [content] });
    remove(message);
    addNewMessage(roomId, Object.assign(data.data, { tempId }));
  } catch (error) {
    submitSentry('GroupChat.@createRoomMessage', error);
    setFields(message, { isSending: false, isFailed: true });
  }
}

async function storeMedia(content: SentContent): Promise<MessageContent> {
  if (content.type !== 'image' && content.type !== 'video') return content;
  const { url } = content.meta;
  const [stored] = typeof url === 'string' ? await uploadImages([url]) : [await uploadVideos(url)];
  return { ...content, meta: { ...content.meta, url: stored ?? '' } };
}
