export { colors, hexAlpha } from './colors';
export { fonts } from './fonts';
export { radii, rowTileWidth, styling } from './styling';
export { textStyles } from './textStyles';
