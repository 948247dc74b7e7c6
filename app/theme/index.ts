export { colors, hexAlpha } from './colors';
export { fonts } from './fonts';
export { radii, styling } from './styling';
export { textStyles } from './textStyles';
