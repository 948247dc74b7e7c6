import type * as onPhones from './processVideo';

/** Browsers upload videos as they are. */
export const processVideo: typeof onPhones.processVideo = async (video) => video;

export const endsApp: typeof onPhones.endsApp = () => false;
