import packageDescription from '../../package.json';

export const version = packageDescription.version;

/** Level of the over-the-air code update that this build carries. */
export const codePushVersion = 8;
