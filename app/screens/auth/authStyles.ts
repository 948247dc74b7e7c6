import { StyleSheet } from 'react-native';

import { colors, fonts } from '@/theme';

/** How texts and buttons look on the pages before the sign-in. */
export const authStyles = StyleSheet.create({
  title: { fontFamily: fonts.lato.bold, fontSize: 26, lineHeight: 32 },
  text: { color: colors.gray_2, fontSize: 15, lineHeight: 22 },
  bold: { color: colors.black, fontFamily: fonts.lato.bold },
  link: {
    color: colors.red_4,
    fontFamily: fonts.lato.bold,
    textDecorationLine: 'underline',
  },
  button: { minHeight: 52 },
  buttonTitle: { fontFamily: fonts.lato.bold, fontSize: 16 },
});
