export { colors, coralWords, hexAlpha } from './colors';
export { fonts } from './fonts';
export { footerBar, radii, raisedCard, rowTileWidth, styling } from './styling';
export { textStyles } from './textStyles';
