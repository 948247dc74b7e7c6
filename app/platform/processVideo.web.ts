import type { processVideo as onPhones } from './processVideo';

/** A browser sends videos as they are. */
export const processVideo: typeof onPhones = async (video) => video;
