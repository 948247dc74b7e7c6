/** Names under which the app keeps things on the device. Nothing else makes up keys of its own. */

/** In the synchronous store, except where it says otherwise. */
export const localStorageKeys = {
  settingsAutoPlay: 'settingsAutoPlay', // boolean; absent counts as true
  country: 'country',
  countryChangedDontShow: 'countryChangedDontShow',
  hasSeenLivestreamUpdate: 'hasSeenLivestreamUpdate',
  hasSeenExperiencesTooltip: 'hasSeenExperiencesTooltip',
  hasSeenProfileModal: 'hasSeenProfileModal',
  hasTokenOfDeletedApp: 'hasTokenOfDeletedApp', // true until the token of an earlier installation is gone
  choosingFor: 'choosingFor', // who is in the gallery, and for which form
  pictureSizes: 'pictureSizes', // JSON list of the pictures that were seen last
  interruptedVideos: 'interruptedVideos', // JSON list of names, once for each start that ended while the video was compressed
  unansweredAttempts: 'unansweredAttempts', // JSON list of requests whose reply was lost
  unpublishedStreams: 'unpublishedStreams', // JSON list of unanswered requests about streams
  plannedLivestream: 'plannedLivestream', // id of the last one that this device has planned
  unsentChecks: 'unsentChecks', // JSON list of grocery items' ids, each with its check mark or 'deleted'
  gcOnboardingDate: 'gcOnboardingDate', // asynchronous store: day number since 1970
  groupsNotifTopics: 'groupsNotifTopics', // asynchronous store: JSON list of room ids
} as const;

// Asynchronous store. Flags hold "true" or are absent.
export const storedLanguageKey = 'storedLanguage';
export const hasSeenLandingPage = 'hasSeenLandingPage';
export const IS_FIRST_OPEN = 'IS_FIRST_OPEN';
export const IS_HIDE_NOTIF_POPUP = 'IS_HIDE_NOTIF_POPUP';
export const isVideosMuted = 'isVideosMuted';
export const HAS_SEEN_SHOP_POPUP = 'HAS_SEEN_SHOP_POPUP';
export const HAS_OPENED_WEBVIEW = 'HAS_OPENED_WEBVIEW';
export const HAS_SEEN_WEBVIEW_GUIDE = 'HAS_SEEN_WEBVIEW_GUIDE';
export const HAS_SEEN_COMMENT_INPUT_TOOLTIP = 'HAS_SEEN_COMMENT_INPUT_TOOLTIP';
export const HAS_SEEN_TAG_RECIPE_TOOLTIP = 'HAS_SEEN_TAG_RECIPE_TOOLTIP';

// Asynchronous store: unfinished forms as JSON.
/** The number is that of the version which last changed the draft's form, not the app's. */
export const RECIPE_SUBMISSION_DRAFT = 'RECIPE_SUBMISSION_DRAFT_4.13.5';
/** Changes to published recipes, which are no drafts of new ones. */
export const RECIPE_CHANGES_DRAFT = 'RECIPE_CHANGES_DRAFT';
export const CHALLENGE_SUBMISSION_DRAFT = 'CHALLENGE_SUBMISSION_DRAFT';
export const questionSubmissionDraft = 'questionSubmissionDraft';
export const recommendationSubmissionDraft = 'recommendationSubmissionDraft';
export const LIVESTREAM_FORM_DRAFT = 'LIVESTREAM_FORM_DRAFT';
/** The older drafts of a kind, as a JSON list of their texts. */
export const olderDraftsKey = (draftKey: string) => `${draftKey}_OLDER`;
/** Id of the user whose drafts these are. */
export const DRAFTS_OWNER = 'draftsOwner';
/** Those of a user who is not signed in. */
export const waitingDraftsKey = (userId: string) => `draftsOf_${userId}`;

/** Asynchronous store: a room's unsent chat messages as JSON. */
export const PENDING_MESSAGES_SUFFIX = '_pending_messages';
/** Id of the user whose unsent messages these are. */
export const PENDING_MESSAGES_OWNER = 'pendingMessagesOwner';
export const pendingMessagesKey = (roomId: string) => roomId + PENDING_MESSAGES_SUFFIX;
/** Those of a user who is not signed in. */
export const waitingMessagesKey = (userId: string) => `pendingMessagesOf_${userId}`;

/** Credential store. */
export const LOGIN_TOKEN_STORAGE_KEY = 'VemoraLoginToken';
