import type { TextStyle, ViewStyle } from 'react-native';

import { colors, hexAlpha } from './colors';
import { fonts } from './fonts';

/** How our basic controls look unless a screen says otherwise. */
export const uiTheme = {
  text: { fontSize: 14, fontFamily: fonts.lato.regular, color: colors.black },
  checkBox: {
    checkedIcon: 'dot-circle-o', // Font Awesome
    checkedColor: colors.red_1,
    uncheckedIcon: 'circle-o',
    uncheckedColor: colors.gray_1,
    container: {
      backgroundColor: colors.transparent,
      borderWidth: 0,
      paddingHorizontal: 0,
      marginLeft: 0,
      marginRight: 0,
    },
  },
  button: {
    container: { backgroundColor: colors.red_1, borderRadius: 10 },
    title: { fontSize: 16, fontFamily: fonts.lato.bold },
    disabledContainer: { backgroundColor: colors.gray_18 },
    disabledTitle: { color: colors.gray_3 },
  },
  input: {
    container: { paddingHorizontal: 0 },
    field: {
      paddingBottom: 0,
      borderWidth: 1.5, // always there, so that nothing moves when it gets a colour
      borderColor: colors.transparent,
      borderRadius: 5,
      backgroundColor: colors.red_1 + hexAlpha[10],
    },
    focused: { borderColor: colors.gray_3 },
    wrong: { borderColor: colors.red_2 },
    disabled: { backgroundColor: colors.white_2 },
    text: { paddingHorizontal: 15, fontSize: 16 },
    error: { color: colors.red_17 },
  },
  header: {
    container: { backgroundColor: colors.white },
    center: { justifyContent: 'center' },
    title: { fontFamily: fonts.lato.bold, fontSize: 18, textTransform: 'uppercase' },
  },
  listItem: {
    paddingHorizontal: 20,
    paddingVertical: 12,
    flexDirection: 'row',
    justifyContent: 'space-between',
    borderBottomWidth: 0.5,
    borderBottomColor: colors.white_6,
  },
} as const satisfies Record<
  string,
  TextStyle | ViewStyle | Record<string, string | TextStyle | ViewStyle>
>;
