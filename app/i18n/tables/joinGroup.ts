/** Joining a group and answering join requests. */
const en = {
  JOIN_GROUP: 'Groups',
  REQUEST_TO_JOIN: 'Request to Join',
  REQUEST_SENT: 'Request sent',
  FORM_JOIN_TITLE: 'Request to Join',
  FORM_JOIN_DESC: 'Kindly provide your WhatsApp number for verification',
  FORM_THANK_YOU:
    'Thank you for your request to join the group! Please switch on your notification to receive updates about your request.',
  GOT_IT: 'Got it',
  NEW_GROUP: 'New',
  GROUP_MEMBERS: 'Members',
  PHONE_NO_PLACEHOLDER: 'WhatsApp number',
  NO_GROUP_ERROR: 'No groups found at the moment.\nStay tuned for upcoming groups!',
  NEW_REQUEST: 'new request{{s}}',
  TO_JOIN: 'to join',
  REQUEST: 'Request',
  NO_REQUESTS: 'Nobody is waiting for an answer',
  ACCEPT_REQUEST: 'Accept request',
  REJECT_REQUEST: 'Reject request',
  REJECT_QUESTION: 'Are you sure you want to reject the request from {{name}}?',
  REJECT_DESC:
    'Please provide the reason for rejecting so that it is available to the individual who made the request.',
  REJECT_REASON_PLACEHOLDER: 'Write the reason here...',
  SEND_REJECT_REASON: 'Send reason',
  REJECT_SUCCESS: 'Reject message is successfully sent.',
  ANSWERED_BEFORE: 'This request has already been answered.',
  REJECT_NOTIF: 'reject your request:\n',
};

/**
 * The type checks that every key of `en` is here, but not the placeholders inside the texts.
 * {{name}} in REJECT_QUESTION has to keep its name in both languages, because callers pass one set
 * of values to `t` whatever the language. NEW_REQUEST differs on purpose of grammar: given "s" for
 * `s`, English becomes "new requests", while this text has no plural ending and ignores the value.
 * REJECT_NOTIF ends in a line break in both languages, so that text put after it starts on a line
 * of its own.
 */
const id: Record<keyof typeof en, string> = {
  JOIN_GROUP: 'Grups',
  REQUEST_TO_JOIN: 'Kirim permintaan',
  REQUEST_SENT: 'Permintaan terkirim',
  FORM_JOIN_TITLE: 'Minta untuk bergabung',
  FORM_JOIN_DESC: 'Tambahkan nomor WhatsApp kamu agar dapat kami hubungi.',
  FORM_THANK_YOU:
    'Terima kasih atas permintaanmu untuk bergabung ke dalam grup. Tim kami akan menghubungimu dalam seminggu!',
  GOT_IT: 'Oke deh!',
  NEW_GROUP: 'Terbaru',
  GROUP_MEMBERS: 'Anggota',
  PHONE_NO_PLACEHOLDER: 'Nomor whatsapp',
  NO_GROUP_ERROR: 'Belum ada grup untuk saat ini.\nTunggu dan pantengin terus ya!',
  NEW_REQUEST: 'pemintaan',
  TO_JOIN: 'bergabung',
  REQUEST: 'Permintaan bergabung',
  NO_REQUESTS: 'Tidak ada permintaan yang menunggu',
  ACCEPT_REQUEST: 'Terima permintaan',
  REJECT_REQUEST: 'Menolak permintaan',
  REJECT_QUESTION: 'Apakah kamu yakin ingin menolak permintaan dari {{name}}?',
  REJECT_DESC: 'Berikan alasan penolakan agar dapat dikirim kepada yang mengajukan permintaan.',
  REJECT_REASON_PLACEHOLDER: 'Tulis alasannya di sini...',
  SEND_REJECT_REASON: 'Kirim alasan',
  REJECT_SUCCESS: 'Pesan penolakan berhasil dikirim.',
  ANSWERED_BEFORE: 'Permintaan ini sudah dijawab.',
  REJECT_NOTIF: 'menolak permintaan bergabungmu:\n',
};

/**
 * `textsIn` reads this object by language code, so the two property names must stay equal to the
 * members of `Language`.
 */
export const joinGroup = { en, id };
