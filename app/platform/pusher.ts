import library from 'pusher-js';

/** The library's file for phones has no default export, whatever its types say. */
export const { Pusher } = library as unknown as { Pusher: typeof library };
