import type { processVideo as onPhones } from './processVideo';

/** Browsers upload videos as they are. */
export const processVideo: typeof onPhones = async (video) => video;
