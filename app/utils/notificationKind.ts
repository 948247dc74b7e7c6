/** `type` of a notification. Others aren't shown. */
export const NotificationKind = {
  challengeNews: 1, // has a read mark of its own on the server
  postReaction: 2,
  signUp: 3,
  likeCount: 4,
  newCookingStories: 5,
  challengeUpdate: 6,
  postComment: 7,
  recipeComment: 8,
  commentMention: 9,
  recipeReaction: 10,
  recipe: 11,
  eventStarted: 13,
  challengeWinner: 14,
  livestreamLike: 15,
  topCollection: 16,
  rejectedRequest: 17,
} as const;

export type NotificationType = (typeof NotificationKind)[keyof typeof NotificationKind];
