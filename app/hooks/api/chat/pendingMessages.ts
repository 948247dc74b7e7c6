/**
 * Unsent chat messages. They are stored on the device, survive a restart and a sign-out, and wait
 * while another user is signed in.
 */
import { useSyncExternalStore } from 'react';

import {
  PENDING_MESSAGES_OWNER,
  PENDING_MESSAGES_SUFFIX,
  pendingMessagesKey,
  waitingMessagesKey,
} from '@/config/storageKeys';
import type { PendingMessage, SentContent } from '@/models/messages';
import type { Address } from '@/models/records';
import {
  deletePendingFile,
  findPendingFile,
  pendingFileAddress,
  savePendingFile,
} from '@/platform/pendingFiles';
import { withCurrentPaths } from '@/platform/persistFile';
import { inFirstWindow } from '@/platform/windowLock';
import { submitSentry } from '@/services/crashReports';
import { changeOwner } from '@/utils/changeOwner';
import { makeListeners } from '@/utils/listeners';
import {
  getAsyncStorage,
  getAsyncStorageKeys,
  removeAsyncStorage,
  setAsyncStorage,
} from '@/utils/storage';
import { isWebAddress } from '@/utils/webAddress';

import { ownProfile } from '../ownProfile';

export interface UnsentMessage extends PendingMessage {
  address?: Address; // of its photo or video, once that is uploaded
  isOnce?: boolean; // if the room already has an equal message of this user, that is this one
}

/** By room, newest first. */
const rooms = new Map<string, UnsentMessage[]>();
const none: UnsentMessage[] = [];
let owner: number | undefined;

const { subscribe, notify } = makeListeners();

export const pendingIn = (roomId: string) => rooms.get(roomId) ?? none;
export const roomsWithPending = () => [...rooms.keys()];
export const findPending = (tempId: string) =>
  [...rooms.values()].flat().find((message) => message.tempId === tempId);

/** Another user who signs in must not send them. */
export const isOwnerThere = () => owner !== undefined && ownProfile().id === owner;

export const usePendingMessages = (roomId: string) =>
  useSyncExternalStore(subscribe, () => pendingIn(roomId));

/**
 * The ids of this window's unsent messages. Other windows of the browser store theirs under the
 * same key, and must not lose them.
 */
const own = new Set<string>();

function setRoom(roomId: string, messages: UnsentMessage[]) {
  for (const { tempId } of messages) own.add(tempId);
  if (messages.length > 0) rooms.set(roomId, messages);
  else rooms.delete(roomId);
  notify();
}

/**
 * Changes a room's unsent messages, in memory and on the device. Resolves when the texts are
 * stored; photos and videos follow.
 */
export function changePending(
  roomId: string,
  change: (messages: UnsentMessage[]) => UnsentMessage[]
) {
  const messages = change(pendingIn(roomId));
  const writer = owner;
  setRoom(roomId, messages);
  // Another user may be signed in by the time this runs.
  const present = () => (owner === writer ? pendingIn(roomId) : messages);
  const written = inTurn(async () => {
    // A full device may still hold another user's messages here: these would replace them, or be
    // sent as theirs.
    if ((await getAsyncStorage(PENDING_MESSAGES_OWNER)) !== String(writer)) return;
    await storeMessages(roomId, present());
  });
  // Copying photos takes a while, and the app may be closed meanwhile: the texts are stored first.
  lastFiles = Promise.all([lastFiles, written])
    .then(() => keepFiles(roomId, present()))
    .catch(report);
  return written;
}

const report = (error: unknown) => submitSentry('@pendingMessages', error);

// One write at a time, or an older list could overwrite a newer one.
let lastStep = Promise.resolve();
let lastFiles = Promise.resolve();
function inTurn(step: () => Promise<void>) {
  lastStep = lastStep.then(step).catch(report);
  return lastStep;
}

/** The message's photo or video, if it isn't uploaded yet. */
function localFile({ tempId, contents: [content] }: UnsentMessage) {
  if (content.type !== 'image' && content.type !== 'video') return undefined;
  const { url } = content.meta;
  if (typeof url !== 'string') return { name: `${tempId}.${url.extention}`, file: url.uri };
  return isWebAddress(url) ? undefined : { name: `${tempId}.jpg`, file: url };
}

function withFile(message: UnsentMessage, file: string): UnsentMessage {
  const [content] = message.contents;
  if (content.type !== 'image' && content.type !== 'video') return message;
  const { url } = content.meta;
  const meta = { ...content.meta, url: typeof url === 'string' ? file : { ...url, uri: file } };
  return { ...message, contents: [{ ...content, meta } as SentContent] };
}

/** The stored files, each with its room. */
const files = new Map<string, string>();

/** A message doesn't come back after a restart if its photo or video couldn't be stored. */
async function storeMessages(roomId: string, messages: UnsentMessage[]) {
  const lasting = messages.map(({ isFailed: _, isSending: __, ...kept }) => {
    const local = localFile(kept);
    return local ? withFile(kept, pendingFileAddress(local.file)) : kept;
  });
  const others = (await fetchPendingChats(roomId)).filter(({ tempId }) => !own.has(tempId));
  const key = pendingMessagesKey(roomId);
  const all = [...lasting, ...others];
  if (all.length > 0) await setAsyncStorage(key, JSON.stringify(all));
  else await removeAsyncStorage(key);
}

/** Stores the photos and videos of a room's unsent messages. If that fails, they are still sent. */
async function keepFiles(roomId: string, messages: UnsentMessage[]) {
  const needed = new Set<string>();
  for (const message of messages) {
    const local = localFile(message);
    if (!local) continue;
    needed.add(local.name);
    if (files.has(local.name)) continue;
    try {
      await savePendingFile(local.name, local.file);
      files.set(local.name, roomId);
    } catch (error) {
      submitSentry('@pendingMessages.@savePendingFile', error);
    }
  }
  for (const [name, room] of files) {
    if (room !== roomId || needed.has(name)) continue;
    files.delete(name);
    await deletePendingFile(name);
  }
}

/**
 * Restores this user's unsent messages. Only one window of a browser does so: a second one would
 * send them again.
 */
export function claimPendingMessages(userId: number) {
  if (owner === userId) return inTurn(async () => {}); // they are still in memory
  for (const roomId of roomsWithPending()) setRoom(roomId, none);
  owner = userId;
  const kept = lastFiles;
  return inFirstWindow('pendingMessages', () => inTurn(() => restoreMessages(userId, kept)));
}

async function restoreMessages(userId: number, kept: Promise<void>) {
  await kept;
  files.clear();
  const keys = await pendingKeys();
  // An earlier version didn't store whose messages these are: they could be sent as another user's.
  const isKnown = (await getAsyncStorage(PENDING_MESSAGES_OWNER)) !== null;
  if (!isKnown) await Promise.all(keys.map(removeAsyncStorage));
  await changeOwner(
    { ownerKey: PENDING_MESSAGES_OWNER, waitingKey: waitingMessagesKey, keys },
    String(userId)
  );
  for (const key of await pendingKeys()) {
    const roomId = key.slice(0, -PENDING_MESSAGES_SUFFIX.length);
    const found = await findUnsent(roomId);
    if (owner !== userId) return; // another user has signed in meanwhile
    // Messages written since the start are newer.
    const here = pendingIn(roomId);
    const left = found.filter(({ tempId }) => here.every((other) => other.tempId !== tempId));
    setRoom(roomId, [...here, ...left]);
  }
}

const pendingKeys = async () =>
  (await getAsyncStorageKeys()).filter((key) => key.endsWith(PENDING_MESSAGES_SUFFIX));

/** A room's stored messages, without photos and videos that the device has lost. */
async function findUnsent(roomId: string) {
  const found: UnsentMessage[] = [];
  for (const message of await fetchPendingChats(roomId)) {
    const local = localFile(message);
    if (!local) {
      found.push(message);
      continue;
    }
    const kept = await findPendingFile(local.name, local.file);
    const file = kept ?? message.address; // it may be uploaded already
    if (file === undefined) continue;
    files.set(local.name, roomId);
    found.push(withFile(message, file));
  }
  return found;
}

/** A room's stored messages. An unreadable list must not stop the others from being restored. */
async function fetchPendingChats(roomId: string): Promise<UnsentMessage[]> {
  try {
    const text = (await getAsyncStorage(pendingMessagesKey(roomId))) || '[]';
    const stored: UnsentMessage[] = JSON.parse(withCurrentPaths(text));
    return stored.filter(({ tempId, contents }) => tempId && contents[0].meta);
  } catch (error) {
    submitSentry('@fetchPendingChats', error);
    return [];
  }
}
