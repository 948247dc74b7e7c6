/** The notification inbox and the requests for permission. */
const en = {
  NOTIFICATION_TODAY: 'Today',
  NOTIFICATION_EARLIER: 'Earlier',
  NOTIFICATION_ACTIVITY: 'Notification',
  NOTIFICATION_EMPTY_NOTIFICATION: 'No notifications yet',
  NOTIFICATION_DONT_MISS_OUT: 'Don’t miss out! 😍',
  NOTIFICATION_GET_NOTIFIED_TITLE: 'Get notified of new messages from your groups and new content!',
  NOTIFICATION_GET_NOTIFIED: 'Allow',
  NOTIFICATION_PROMPT_TITLE: "Don’t miss what's going on!",
  NOTIFICATION_PROMPT_DESC: 'Find out more about exciting activities on Qilo.',
  TURN_ON_NOTIF: 'Turn on notification',
  EVENT_NEW: "Hi, you're invited to",
  EVENT_TAP: 'Tap to find out more',
};

/**
 * NOTIFICATION_GET_NOTIFIED_TITLE and NOTIFICATION_PROMPT_DESC share one sentence here, though the
 * English texts differ. They are separate entries, so a change to one doesn't reach the other.
 * EVENT_NEW ends in a preposition in both languages and has no placeholder: the name of the event
 * has to come after it, with a space between.
 */
const id: Record<keyof typeof en, string> = {
  NOTIFICATION_TODAY: 'Hari Ini',
  NOTIFICATION_EARLIER: 'Terdahulu',
  NOTIFICATION_ACTIVITY: 'Notifikasi',
  NOTIFICATION_EMPTY_NOTIFICATION: 'Belum ada notifikasi',
  NOTIFICATION_DONT_MISS_OUT: 'Jangan ketinggalan! 😍',
  NOTIFICATION_GET_NOTIFIED_TITLE:
    'Dapatkan notifikasi pesan terbaru dari komunitas dan konten terbaru kami.',
  NOTIFICATION_GET_NOTIFIED: 'Izinkan',
  NOTIFICATION_PROMPT_TITLE: 'Jangan lewatkan hal baru!',
  NOTIFICATION_PROMPT_DESC:
    'Dapatkan notifikasi pesan terbaru dari komunitas dan konten terbaru kami.',
  TURN_ON_NOTIF: 'Nyalakan notifikasi',
  EVENT_NEW: 'Hi, kamu diundang ke',
  EVENT_TAP: 'Ketuk di sini untuk mengetahui lebih lanjut',
};

/**
 * Both halves must be exported together, since the keys come from `en` while the texts are looked
 * up in either.
 */
export const notification = { en, id };
