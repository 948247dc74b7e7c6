/**
 * Sends messages to chat rooms in the background, whatever screen is open. A message shows in its
 * room at once. The messages of a room are sent one after the other, oldest first; one that fails
 * doesn't block the others, and can be retried.
 */
import { onlineManager } from '@tanstack/react-query';

import { failureOf } from '@/models/http';
import type { SentContent } from '@/models/messages';
import type { Address, ChatRoom, MessageContent } from '@/models/records';
import { endsApp } from '@/platform/processVideo';
import { submitSentry } from '@/services/crashReports';
import { onSignIn, onSignOut } from '@/services/session';
import { uploadImages, uploadVideos } from '@/services/uploads';
import { genRanHex } from '@/utils/numbers';

import { queryClient } from '../cache/queryClient';
import { gcQueryKeys } from '../cache/queryKeys';
import {
  changePending,
  claimPendingMessages,
  findPending,
  isOwnerThere,
  pendingIn,
  roomsWithPending,
  type UnsentMessage,
} from './pendingMessages';
import { post } from './sentMessages';

const UPLOADS = 3; // at a time

/**
 * The first one becomes the newest message of the room. Resolves when the messages are stored on
 * the device.
 */
export function sendMessages(roomId: string, contents: SentContent[], isOnce = false) {
  const tempDate = new Date().toISOString();
  const messages = contents.map((content): UnsentMessage => ({
    tempId: genRanHex(18),
    tempDate,
    roomId,
    contents: [content],
    isSending: true,
    ...(isOnce && { isOnce }),
  }));
  const kept = changePending(roomId, (others) => [...messages, ...others]);
  void sendWaiting(roomId);
  return kept;
}

/** Retries one failed message. */
export const retryMessage = (tempId: string) => retry((message) => message.tempId === tempId);

/** Retries the failed messages of a room. */
export const retryRoom = (roomId: string) =>
  retry((message) => message.roomId === roomId && !hasEndedApp(message));

/** Such a message waits until its sender retries it. */
const hasEndedApp = ({ contents: [{ meta }] }: UnsentMessage) =>
  'url' in meta && typeof meta.url !== 'string' && endsApp(meta.url.uri);

function retry(isMeant: (message: UnsentMessage) => boolean) {
  for (const roomId of roomsWithPending()) {
    if (!pendingIn(roomId).some((message) => isMeant(message) && !message.isSending)) continue;
    void changePending(roomId, (all) =>
      all.map((message) => (isMeant(message) ? { ...message, isSending: true } : message))
    );
    void sendWaiting(roomId);
  }
}

/** Deletes a message that was never sent. */
export function dropMessage(tempId: string) {
  const message = findPending(tempId);
  if (!message) return;
  void changePending(message.roomId, (all) => all.filter((other) => other.tempId !== tempId));
}

async function setFields(tempId: string, fields: Partial<UnsentMessage>) {
  const message = findPending(tempId);
  if (!message) return;
  await changePending(message.roomId, (all) =>
    all.map((other) => (other.tempId === tempId ? { ...other, ...fields } : other))
  );
}

/** The rooms and messages that are being sent. A sign-out ends them all. */
const inFlight = new Map<string, object>();

async function sendWaiting(roomId: string) {
  if (inFlight.has(roomId)) return;
  const run = {};
  inFlight.set(roomId, run);
  while (isOwnerThere() && inFlight.get(roomId) === run) {
    const waiting = pendingIn(roomId).filter(
      ({ isSending, tempId }) => isSending && !inFlight.has(tempId)
    );
    const next = waiting.at(-1);
    if (!next) break;
    // Reported when the message itself is sent.
    for (const message of waiting.slice(-UPLOADS)) storeFile(message).catch(() => {});
    await new Promise<void>((onAnswer) => void send(next, onAnswer));
  }
  if (inFlight.get(roomId) === run) inFlight.delete(roomId);
}

/** After a lost reply this takes a while; `onAnswer` lets the next messages go meanwhile. */
async function send(message: UnsentMessage, onAnswer: () => void) {
  const { tempId } = message;
  const run = {};
  inFlight.set(tempId, run);
  const isCurrent = () =>
    isOwnerThere() && inFlight.get(tempId) === run && findPending(tempId) !== undefined;
  let step = 'UnsentMessage.@processRequest';
  try {
    if (!onlineManager.isOnline()) return fail(tempId);
    const address = await storeFile(message);
    if (!isCurrent()) return;
    step = 'GroupChat.@createRoomMessage';
    await post(message, contentToSend(message.contents[0], address), onAnswer);
  } catch (error) {
    if (!isCurrent()) return;
    submitSentry(step, error);
    fail(tempId);
    // The server may refuse because the user was removed from the room.
    if (failureOf(error) === 'refused') {
      void queryClient.invalidateQueries({ queryKey: [gcQueryKeys.userRooms] });
    }
  } finally {
    if (inFlight.get(tempId) === run) inFlight.delete(tempId);
    onAnswer();
  }
}

const fail = (tempId: string) => void setFields(tempId, { isSending: false, isFailed: true });

const uploads = new Map<string, Promise<Address | undefined>>();

// Requests of a signed-out user are never answered. Sending starts again with the next sign-in.
onSignOut('messageSending', () => [inFlight, uploads].forEach((running) => running.clear()));

/** Uploads a message's photo or video once. */
function storeFile({ tempId, address, contents: [{ meta }] }: UnsentMessage) {
  if (address || !('url' in meta)) return Promise.resolve(address);
  const upload = async () => {
    const [stored] =
      typeof meta.url === 'string'
        ? await uploadImages([meta.url])
        : [await uploadVideos(meta.url)];
    if (!stored) throw new Error('Nothing was stored');
    // Stored before the message is posted. Otherwise, if the app ended now, the next start would
    // upload the file again and send the message twice.
    await setFields(tempId, { address: stored });
    return stored;
  };
  const running = uploads.get(tempId) ?? upload().finally(() => uploads.delete(tempId));
  uploads.set(tempId, running);
  return running;
}

function contentToSend(content: SentContent, address: Address | undefined): MessageContent {
  const { type, meta } = content;
  if ('url' in meta) return { ...content, meta: { ...meta, url: address } } as MessageContent;
  if ('id' in meta) {
    const caption: string | undefined = meta.caption; // older posts may have no text
    return { type, meta: { id: String(meta.id), caption: caption ?? '' } } as MessageContent;
  }
  return content as MessageContent;
}

/** Deletes the unsent messages for rooms that the user was removed from. */
function dropRemoved(rooms: ChatRoom[] = []) {
  for (const { id, member } of rooms) {
    if (pendingIn(id).length > 0 && member.status === 'removed') void changePending(id, () => []);
  }
}

queryClient.getQueryCache().subscribe((event) => {
  if (event.type !== 'updated' || event.action.type !== 'success') return;
  if (event.query.queryKey[0] === gcQueryKeys.userRooms) dropRemoved(event.query.state.data);
});

onSignIn('pendingMessages', async ({ id }) => {
  await claimPendingMessages(id);
  dropRemoved(queryClient.getQueryData([gcQueryKeys.userRooms]));
  const unsent = roomsWithPending().flatMap(pendingIn);
  for (const { tempId } of unsent.filter(hasEndedApp)) fail(tempId);
  retry((message) => !hasEndedApp(message));
  // Goes on with what a sign-out has interrupted.
  roomsWithPending().forEach((roomId) => void sendWaiting(roomId));
});
