/**
 * What the server announces to everybody: new comments and changes of livestreams. Each event goes
 * into the cached lists first and then, where open screens follow it, over the event bus.
 */
import Pusher from 'pusher-js';
import { useEffect } from 'react';

import { pusherKey, realtimeHost } from '@/config/addresses';
import { pusherChannel, pusherEvents } from '@/config/constants';
import { contentLanguage } from '@/models/http';
import type { Livestream, RealtimeEvent, RealtimeRecords } from '@/models/records';
import { submitSentry } from '@/services/crashReports';
import { eventBus } from '@/services/eventBus';
import { onSignOut } from '@/services/session';

import {
  addLivestreamCommentCache,
  addRecipeCommentCache,
  addReviewCommentCache,
} from './commentCache';
import { updateLivestreamCache } from './livestreams';
import { queryClient } from './queryClient';
import { queryKeys } from './queryKeys';

/** What each event does. `RealtimeRecords` names the events and what comes with them. */
const handlers: { [Event in RealtimeEvent]: (record: RealtimeRecords[Event]) => void } = {
  RecipeCommentCreated(comment) {
    if (comment.recipe_id) addRecipeCommentCache(comment.recipe_id, comment);
  },
  ReviewCommentCreated(comment) {
    if (comment.review_id) addReviewCommentCache(comment.review_id, comment);
  },
  LiveChatMessageCreated(message) {
    addLivestreamCommentCache(message);
    eventBus.emit(`LIVESTREAM_NEW_CHAT_${message.live_streaming_id}`, message);
  },
  LiveStreamUpdatedId: (stream) => onLivestreamUpdate(stream, 'id'),
  LiveStreamUpdatedEn: (stream) => onLivestreamUpdate(stream, 'en'),
  LiveStreamReactions: (stream) => eventBus.emit(`LIVESTREAM_REACTION_${stream.id}`, stream),
};

/** Every update comes once a language; the lists take the one of the current content language. */
function onLivestreamUpdate(stream: Livestream, language: 'en' | 'id') {
  if (contentLanguage() === language) {
    updateLivestreamCache(stream);
    eventBus.emit('UPDATE_LIST', stream);
  }
  eventBus.emit(`LIVESTREAM_UPDATE_${stream.id}`, stream);
}

/** An event's data is JSON text, which the library may have parsed already. */
export function parsePusherData(data: unknown): unknown {
  if (typeof data !== 'string') return data;
  try {
    return JSON.parse(data);
  } catch {
    return [];
  }
}

const realtimeEvents = Object.keys(pusherEvents) as RealtimeEvent[];

/** What events change. */
const followed = [
  queryKeys.recipeComments,
  queryKeys.reviewComments,
  queryKeys.livestreams,
  queryKeys.searchLivestream,
  queryKeys.livestream,
  queryKeys.livestreamChat,
  queryKeys.recipe,
  queryKeys.review,
  queryKeys.feedPosts,
];

let wasConnected = false;

/** After a break the open lists lack what was announced meanwhile. */
function onConnected() {
  if (wasConnected) {
    for (const name of followed) void queryClient.invalidateQueries({ queryKey: [name] });
  }
  wasConnected = true;
}

/** Takes over the first record of an event's list; anything else is ignored. */
function handleRealtimeEvent(name: string, data: unknown) {
  if (name === 'pusher:subscription_succeeded') onConnected();
  const event = realtimeEvents.find((known) => pusherEvents[known] === name);
  const records = parsePusherData(data);
  const record: unknown = Array.isArray(records) ? records[0] : undefined;
  if (!event || typeof record !== 'object' || record === null) return;
  (handlers[event] as (record: object) => void)(record);
}

let client: Pusher | undefined;

export function createPusherClient() {
  client ??= new Pusher(pusherKey, { ...serviceAddress(), activityTimeout: 60_000 });
  client.connect();
  return client;
}

function serviceAddress() {
  if (!realtimeHost) return { cluster: 'ap1' };
  const [wsHost = '', wsPort] = realtimeHost.split(':');
  return {
    cluster: '',
    wsHost,
    wsPort: Number(wsPort ?? 80),
    forceTLS: false,
    enabledTransports: ['ws' as const],
  };
}

onSignOut('realtime', () => {
  client?.unsubscribe(pusherChannel.user.all);
  client?.disconnect();
  wasConnected = false;
});

/** Follows the events for as long as somebody is signed in. */
export function useRealtimeEvents() {
  useEffect(() => {
    try {
      const channel = createPusherClient().subscribe(pusherChannel.user.all);
      channel.unbind_global().bind_global(handleRealtimeEvent);
    } catch (error) {
      submitSentry('@pusher.@init.@subscribe', error);
    }
  }, []);
}
