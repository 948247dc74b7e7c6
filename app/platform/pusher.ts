import library from 'pusher-js';

/** On phones the library has no default export, although its types say so. */
export const { Pusher } = library as unknown as { Pusher: typeof library };
