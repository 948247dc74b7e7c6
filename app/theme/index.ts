export { colors, coralWords, hexAlpha } from './colors';
export { fonts } from './fonts';
export { floating, footerBar, radii, raisedCard, rowTileWidth, styling } from './styling';
export { textStyles } from './textStyles';
