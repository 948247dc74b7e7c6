/*
 * Brings together the calls for livestreams, their likes and their chat, which three models
 * provide. Most are the models' own functions; two are wrapped to take plain arguments in place of
 * an object.
 */
import { Eloquent } from '@/models/eloquent';
import type { Id } from '@/models/operation';
import type { Reaction } from '@/models/records';

const { LiveChat, LiveStreaming, LiveStreamingLike } = Eloquent;

export const getAllLiveStreaming = LiveStreaming.getAll;
export const getOneLiveStream = LiveStreaming.getOne;
export const getUserLivestream = LiveStreaming.getByUser;
export const searchLivestream = LiveStreaming.search;
export const createOneLiveStream = LiveStreaming.createOne;
export const updateOneLiveStream = LiveStreaming.updateOne;
export const deleteLivestream = LiveStreaming.delete;
export const reportLivestream = LiveStreaming.report;
export const generateToken = LiveStreaming.generateToken;
export const getUsers = LiveStreaming.getUsers;
/**
 * The token goes into an object of its own, while the id stays the first argument.
 */
export const removeUser = (id: Id, token: string) => LiveStreaming.removeUsers(id, { token });
export const increaseHighestViews = LiveStreaming.increaseHighestViews;
export const addReaction = LiveStreaming.addReaction;
export const updateLivestreamPing = LiveStreaming.updatePing;
export const closeAllByUser = LiveStreaming.closeAllByUser;
/**
 * Without a reaction the type is passed as undefined: likeLivestream(7) hands over
 * live_streaming_id 7 and no type.
 */
export const likeLivestream = (id: Id, type?: Reaction) =>
  LiveStreamingLike.toggleLike({ live_streaming_id: id, type });
/**
 * The messages have a model of their own, so deleting or reporting one takes a different call from
 * the livestream's.
 */
export const getAllMessages = LiveChat.getMessagesByLiveStreamID;
export const createMessage = LiveChat.createMessage;
export const deleteLiveChatMessage = LiveChat.delete;
export const reportMessage = LiveChat.report;
