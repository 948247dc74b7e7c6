export { colors, hexAlpha } from './colors';
export { fonts } from './fonts';
export { styling } from './styling';
