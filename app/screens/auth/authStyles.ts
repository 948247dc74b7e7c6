import { StyleSheet } from 'react-native';

import { colors, coralWords, fonts, textStyles } from '@/theme';

/** How texts and buttons look on the pages before the sign-in. */
export const authStyles = StyleSheet.create({
  title: textStyles.heading,
  text: { ...textStyles.text, color: colors.gray_2 },
  bold: { color: colors.black, fontFamily: fonts.lato.bold },
  link: {
    color: coralWords,
    fontFamily: fonts.lato.bold,
    textDecorationLine: 'underline',
  },
  button: { minHeight: 52 },
});
