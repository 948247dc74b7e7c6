/**
 * How screens that are open at the same time tell each other things that the query cache doesn't
 * carry. A name that ends in "_" is completed with a record's id, so that its listeners hear of
 * that record only. Nothing is kept: what nobody hears is lost.
 */
import EventEmitter from 'eventemitter3';
import { useEffect, useEffectEvent } from 'react';

import type { Challenge, Comment, Livestream, LiveMessage, Post, Recipe } from '@/models/records';

export const FEED_EVENTS = {
  PLAY_RECIPE_VIDEO: 'PLAY_RECIPE_VIDEO_',
  PLAY_REVIEW_VIDEO: 'PLAY_REVIEW_VIDEO_',
  PLAY_LIVESTREAM_VIDEO: 'PLAY_LIVESTREAM_VIDEO_',
  PLAY_COOKING_STORY_VIDEO: 'PLAY_COOKING_STORY_VIDEO_',
  PLAY_QUESTION_VIDEO: 'PLAY_QUESTION_VIDEO_',
  PLAY_RECOMMENDATION_VIDEO: 'PLAY_RECOMMENDATION_VIDEO_',
  REFRESH_FEED_DATA: 'REFRESH_FEED_DATA',
} as const;

export const RECIPE_EVENTS = {
  RECIPE_UPDATE: 'RECIPE_UPDATE_',
  RECIPE_UPDATE_DATA: 'RECIPE_UPDATE_DATA',
  RECIPE_TOGGLE_SAVE: 'RECIPE_TOGGLE_SAVE',
  RECIPE_DELETE: 'RECIPE_DELETE',
  NEW_RECIPE_COMMENT: 'NEW_RECIPE_COMMENT_',
  UPDATE_RECIPE_COMMENT: 'UPDATE_RECIPE_COMMENT_',
  DELETE_RECIPE_COMMENT: 'DELETE_RECIPE_COMMENT_',
} as const;

export const REVIEW_EVENTS = {
  REVIEW_UPDATE_DATA: 'REVIEW_UPDATE_DATA',
  REVIEW_TOGGLE_SAVE: 'REVIEW_TOGGLE_SAVE',
  REVIEW_DELETE: 'REVIEW_DELETE',
  NEW_REVIEW_COMMENT: 'NEW_REVIEW_COMMENT_',
  UPDATE_REVIEW_COMMENT: 'UPDATE_REVIEW_COMMENT_',
  DELETE_REVIEW_COMMENT: 'DELETE_REVIEW_COMMENT_',
} as const;

export const CHALLENGE_EVENTS = { CHALLENGE_UPDATE: 'CHALLENGE_UPDATE_' } as const;

/** Closes open reaction pickers. */
export const HIDE_REACTIONS = 'HIDE_REACTIONS';

export const LIVESTREAM_EVENTS = {
  FETCH_LIST: 'FETCH_LIST',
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

export const SCROLL_TO_TOP_EVENTS = {
  FEED: 'FEED',
  FEED_STORIES: 'FEED_STORIES',
  FEED_RECIPES: 'FEED_RECIPES',
  FEED_CHALLENGES: 'FEED_CHALLENGES',
  COOK: 'COOK',
  SHOP: 'SHOP',
  SHOP_RECIPES: 'SHOP_RECIPES',
  SHOP_MY_LIST: 'SHOP_MY_LIST',
  SHOP_INGREDIENTS: 'SHOP_INGREDIENTS',
  PROFILE: 'PROFILE',
} as const;

export const MYLIST_EVENTS = { MYLIST_SHOW_SHEET: 'MYLIST_SHOW_SHEET' } as const;

export const COOK_PAGE_EVENTS = { COOK_PAGE_REFRESH: 'COOK_PAGE_REFRESH' } as const;

export const MEDIA_VIEW_EVENTS = {
  SHOW_MEDIA_VIEW: 'SHOW_MEDIA_VIEW',
  HIDE_MEDIA_VIEW: 'HIDE_MEDIA_VIEW',
} as const;

/** What comes with each event. Names that are missing here aren't in use yet. */
interface Payloads {
  [play: `PLAY_${'RECIPE' | 'REVIEW' | 'LIVESTREAM'}_VIDEO_${number}`]: [isPlaying: boolean];

  RECIPE_UPDATE_DATA: [recipe: Pick<Recipe, 'id' | 'is_liked' | 'likes'>];
  REVIEW_UPDATE_DATA: [post: Post];
  REVIEW_TOGGLE_SAVE: [postId: number];
  REVIEW_DELETE: [postId: number];
  [added: `NEW_${'RECIPE' | 'REVIEW'}_COMMENT_${number}`]: [comment: Comment];
  [changed: `UPDATE_${'RECIPE' | 'REVIEW'}_COMMENT_${number}`]: [comment: Comment];
  [deleted: `DELETE_${'RECIPE' | 'REVIEW'}_COMMENT_${number}`]: [commentId: number];

  [challenge: `CHALLENGE_UPDATE_${number}`]: [challenge: Challenge];
  HIDE_REACTIONS: [];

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

  COOK: [];
  SHOP_RECIPES: [];
  MYLIST_SHOW_SHEET: [];
}

type EventName = keyof Payloads;
type Listener<Name extends EventName> = (...payload: Payloads[Name]) => void;

const emitter = new EventEmitter();

export const eventBus = {
  /** Returns when every listener has run. */
  emit<Name extends EventName>(name: Name, ...payload: Payloads[Name]) {
    emitter.emit(name, ...payload);
  },
  /** The subscription's `remove` detaches this listener only. */
  addListener<Name extends EventName>(name: Name, listener: Listener<Name>) {
    const listen = (...payload: Payloads[Name]) => listener(...payload);
    emitter.on(name, listen);
    return { remove: () => void emitter.off(name, listen) };
  },
};

/** Listens for as long as the component is shown. */
export function useEvent<Name extends EventName>(name: Name, listener: Listener<Name>) {
  const onEvent = useEffectEvent(listener);
  useEffect(() => {
    const subscription = eventBus.addListener(name, (...payload) => onEvent(...payload));
    return () => subscription.remove();
  }, [name]);
}
