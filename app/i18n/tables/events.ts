/** Event cards and the event page. */
const en = {
  JOINED: 'Joined',
  VIEWS: 'views',
  INTERESTED: 'interested',
  HAPPENING_NOW: 'Happening Now',
  NO_EVENT: 'We cannot find the event',
  URL_ERROR_FALLBACK: 'Sorry, we are facing a problem showing this event.',
  JOIN_EVENT: 'Join event',
};

/**
 * A key missing here fails to compile, but the wording is free: HAPPENING_NOW is in capitals only
 * in this language, so don't compare shown texts with a fixed string.
 */
const id: Record<keyof typeof en, string> = {
  JOINED: 'Bergabung',
  VIEWS: 'pengunjung',
  INTERESTED: 'tertarik',
  HAPPENING_NOW: 'SEDANG BERLANGSUNG',
  NO_EVENT: 'Tidak ada acara yang tersedia',
  URL_ERROR_FALLBACK: 'Maaf, lagi ada kesalahan untuk liat acara ini.',
  JOIN_EVENT: 'Ikuti acara',
};

export const events = { en, id };
