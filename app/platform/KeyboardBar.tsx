import type { KeyboardBar as onIos } from './KeyboardBar.ios';

/** Android's keyboards have a key to close them. */
export const KeyboardBar: typeof onIos = () => <></>;
