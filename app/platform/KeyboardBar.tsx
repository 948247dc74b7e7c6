import type { KeyboardBar as onIos } from './KeyboardBar.ios';

/** Other keyboards have a key of their own that closes them. */
export const KeyboardBar: typeof onIos = () => <></>;
