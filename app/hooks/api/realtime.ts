/**
 * Live events for everybody: new comments, and changes of livestreams. An event first updates the
 * cache, then goes over the event bus to the screens that listen.
 */
import { useEffect } from 'react';

import { pusherKey, realtimeHost } from '@/config/addresses';
import { pusherChannel, pusherEvents } from '@/config/constants';
import { contentLanguage } from '@/models/http';
import { normalize } from '@/models/normalize';
import type { Livestream, RealtimeEvent, RealtimeRecords } from '@/models/records';
import { Pusher } from '@/platform/pusher';
import { submitSentry } from '@/services/crashReports';
import { eventBus } from '@/services/eventBus';
import { onSignOut } from '@/services/session';

import { addComment } from './cache/commentCache';
import { invalidate } from './cache/optimisticUpdates';
import { namesOf, queryKeys } from './cache/queryKeys';
import { updateLivestreamCache } from './livestreams';

interface Handler<Record> {
  /** The queries that the event changes. They are refetched after every reconnect. */
  changes: readonly string[];
  onEvent: (record: Record) => void;
}

const streams = namesOf('live_streaming');

/** What each event does. `RealtimeRecords` has the events and their data. */
const handlers: { [Event in RealtimeEvent]: Handler<RealtimeRecords[Event]> } = {
  RecipeCommentCreated: {
    changes: [queryKeys.recipeComments, queryKeys.recipe, queryKeys.feedPosts],
    onEvent(comment) {
      if (comment.recipe_id) addComment('recipe', comment.recipe_id, comment);
    },
  },
  ReviewCommentCreated: {
    changes: [queryKeys.reviewComments, queryKeys.review, queryKeys.feedPosts],
    onEvent(comment) {
      if (comment.review_id) addComment('review', comment.review_id, comment);
    },
  },
  LiveChatMessageCreated: {
    changes: [queryKeys.livestreamChat],
    onEvent(message) {
      const id = message.live_streaming_id;
      addComment('live_streaming', id, message);
      eventBus.emit(`LIVESTREAM_NEW_CHAT_${id}`, message);
    },
  },
  LiveStreamUpdatedId: {
    changes: streams,
    onEvent: (stream) => onLivestreamUpdate(stream, 'id'),
  },
  LiveStreamUpdatedEn: {
    changes: streams,
    onEvent: (stream) => onLivestreamUpdate(stream, 'en'),
  },
  LiveStreamReactions: {
    changes: [],
    onEvent: (stream) => eventBus.emit(`LIVESTREAM_REACTION_${stream.id}`, stream),
  },
};

/**
 * The server sends every update once per language. Only the one in the current content language
 * counts.
 */
function onLivestreamUpdate(stream: Livestream, language: 'en' | 'id') {
  if (contentLanguage() === language) {
    updateLivestreamCache(stream);
    eventBus.emit('UPDATE_LIST', stream);
  }
  eventBus.emit(`LIVESTREAM_UPDATE_${stream.id}`, stream);
}

/** The data is JSON text, but the library may have parsed it already. */
function parsePusherData(data: unknown): unknown {
  if (typeof data !== 'string') return data;
  try {
    return JSON.parse(data);
  } catch {
    return [];
  }
}

const realtimeEvents = Object.keys(pusherEvents) as RealtimeEvent[];

/** Events during the disconnect were missed, so everything that they change is refetched. */
function onConnected() {
  const changed = new Set(Object.values(handlers).flatMap(({ changes }) => changes));
  for (const name of changed) void invalidate([name]);
}

/** An event holds a list with one record. Anything else is ignored. */
function handleRealtimeEvent(name: string, data: unknown) {
  if (name === 'pusher:subscription_succeeded') onConnected();
  const event = realtimeEvents.find((known) => pusherEvents[known] === name);
  const records = normalize(parsePusherData(data));
  const record: unknown = Array.isArray(records) ? records[0] : undefined;
  if (!event || typeof record !== 'object' || record === null) return;
  (handlers[event] as Handler<object>).onEvent(record);
}

let client: InstanceType<typeof Pusher> | undefined;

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
});

/** Listens to live events while a user is signed in. */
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
