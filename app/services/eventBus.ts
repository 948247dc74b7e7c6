/**
 * Events between open screens, for what the query cache doesn't hold. To a name that ends in "_" a
 * record's id is added, so that only listeners for that record are called. Events aren't stored:
 * without a listener they are lost.
 */
import EventEmitter from 'eventemitter3';
import { useEffect, useEffectEvent } from 'react';

import type { Livestream, LiveMessage, Recipe } from '@/models/records';

export const FEED_EVENTS = {
  PLAY_RECIPE_VIDEO: 'PLAY_RECIPE_VIDEO_',
  PLAY_REVIEW_VIDEO: 'PLAY_REVIEW_VIDEO_',
  PLAY_LIVESTREAM_VIDEO: 'PLAY_LIVESTREAM_VIDEO_',
  SHOW_NEWEST: 'SHOW_NEWEST',
} as const;

export const RECIPE_EVENTS = { RECIPE_UPDATE_DATA: 'RECIPE_UPDATE_DATA' } as const;

/** Closes open reaction pickers. */
export const HIDE_REACTIONS = 'HIDE_REACTIONS';

/** Closes all overlays before an urgent question: an iPhone shows no second one. */
export const CLOSE_OVERLAYS = 'CLOSE_OVERLAYS';

export const LIVESTREAM_EVENTS = {
  UPDATE_LIST: 'UPDATE_LIST',
  LIVESTREAM_UPDATE: 'LIVESTREAM_UPDATE_',
  LIVESTREAM_REACTION: 'LIVESTREAM_REACTION_',
  LIVESTREAM_NEW_CHAT: 'LIVESTREAM_NEW_CHAT_',
  LIVESTREAM_DELETE: 'LIVESTREAM_DELETE',
} as const;

export const PROFILE_PAGE_EVENTS = {
  REFETCH_DRAFTS: 'REFETCH_DRAFTS',
  DISCARD_DRAFT: 'DISCARD_DRAFT',
  PROFILE_REFRESH: 'PROFILE_REFRESH',
} as const;

export const HOME_PAGE_EVENTS = { NEW_GROUP_PRESS: 'NEW_GROUP_PRESS' } as const;

export const JOIN_GROUP_EVENTS = {
  SHOW_JOIN_GROUP_FORM: 'SHOW_JOIN_GROUP_FORM',
  HIDE_JOIN_GROUP_FORM: 'HIDE_JOIN_GROUP_FORM',
  SHOW_SUCCESS_JOIN_GROUP: 'SHOW_SUCCESS_JOIN_GROUP',
} as const;

export const REJECT_JOIN_GROUP_EVENTS = {
  SHOW_REJECT_JOIN_GROUP_REQUEST_FORM: 'SHOW_REJECT_JOIN_GROUP_REQUEST_FORM',
  HIDE_REJECT_JOIN_GROUP_REQUEST_FORM: 'HIDE_REJECT_JOIN_GROUP_REQUEST_FORM',
} as const;

export const NOTIF_PERMISSION_POPUP_EVENTS = {
  CHECK_NOTIF_PERMISSION: 'CHECK_NOTIF_PERMISSION',
  SHOW_NOTIF_POPUP: 'SHOW_NOTIF_POPUP',
} as const;

/** The data of each event. */
interface Payloads {
  [play: `PLAY_${'RECIPE' | 'REVIEW' | 'LIVESTREAM'}_VIDEO_${number}`]: [isPlaying: boolean];
  SHOW_NEWEST: [];
  RECIPE_UPDATE_DATA: [recipe: Pick<Recipe, 'id' | 'is_liked' | 'likes'>];
  HIDE_REACTIONS: [];
  CLOSE_OVERLAYS: [];

  UPDATE_LIST: [livestream: Livestream];
  [livestream: `LIVESTREAM_UPDATE_${number}`]: [livestream: Livestream];
  [reactions: `LIVESTREAM_REACTION_${number}`]: [livestream: Pick<Livestream, 'reactions'>];
  [chat: `LIVESTREAM_NEW_CHAT_${number}`]: [message: LiveMessage];
  LIVESTREAM_DELETE: [livestreamId: number];

  REFETCH_DRAFTS: [];
  DISCARD_DRAFT: [slot: 'questionDraft' | 'recommendationDraft' | 'challengeDraft'];
  PROFILE_REFRESH: [];

  NEW_GROUP_PRESS: [];
  SHOW_JOIN_GROUP_FORM: [groupId: string];
  HIDE_JOIN_GROUP_FORM: [];
  SHOW_SUCCESS_JOIN_GROUP: [];
  SHOW_REJECT_JOIN_GROUP_REQUEST_FORM: [memberId: string, memberName: string];
  HIDE_REJECT_JOIN_GROUP_REQUEST_FORM: [];

  CHECK_NOTIF_PERMISSION: [];
  SHOW_NOTIF_POPUP: [];
}

type EventName = keyof Payloads;
type Listener<Name extends EventName> = (...payload: Payloads[Name]) => void;

const emitter = new EventEmitter();

export const eventBus = {
  /** Calls all listeners before it returns. */
  emit<Name extends EventName>(name: Name, ...payload: Payloads[Name]) {
    emitter.emit(name, ...payload);
  },
  /** `remove` of the result removes this listener only. */
  addListener<Name extends EventName>(name: Name, listener: Listener<Name>) {
    const listen = (...payload: Payloads[Name]) => listener(...payload);
    emitter.on(name, listen);
    return { remove: () => void emitter.off(name, listen) };
  },
};

/** Listens while the component is mounted. */
export function useBusEvent<Name extends EventName>(name: Name, listener: Listener<Name>) {
  const onEvent = useEffectEvent(listener);
  useEffect(() => {
    const subscription = eventBus.addListener(name, (...payload) => onEvent(...payload));
    return () => subscription.remove();
  }, [name]);
}
