import type { TextStyle } from 'react-native';

import { fonts } from './fonts';

const bold = fonts.lato.bold;

/** The six sizes of text. A screen takes one and adds a colour: `{ ...textStyles.title, color }`. */
export const textStyles = {
  small: { fontSize: 12, lineHeight: 16 }, // labels, counts, times
  text: { fontSize: 14, lineHeight: 20 },
  reading: { fontSize: 16, lineHeight: 24 }, // what people wrote, lines of a list
  title: { fontSize: 18, lineHeight: 24, fontFamily: bold }, // of a card, a sheet, a row
  heading: { fontSize: 24, lineHeight: 30, fontFamily: bold }, // of a section
  display: { fontSize: 30, lineHeight: 37, fontFamily: bold }, // of a page
} as const satisfies Record<string, TextStyle>;
