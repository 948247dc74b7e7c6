/*
 * Lays out one pressable title per page and marks the active one by the colour of its bottom
 * border. The caller tracks the active page and changes it in `onPress`.
 */
import { StyleSheet, View } from 'react-native';

import { colors, fonts } from '@/theme';

import { Text } from './Text';
import { Touchable } from './Touchable';

interface PageButton {
  /**
   * Serves as the React key too, so titles must differ within a row.
   */
  title: string;
  isActive: boolean;
  onPress: () => void;
}

/**
 * Includes the row's own bottom border of 0.5.
 */
export const PAGE_BUTTONS_HEIGHT = 49;

/** Buttons for the pages of a tab in one row, the page on screen underlined. */
export function PageButtons({ pages }: { pages: PageButton[] }) {
  return (
    <View role="tablist" style={styles.row}>
      {pages.map(({ title, isActive, onPress }) => (
        <Touchable
          aria-selected={isActive}
          key={title}
          onPress={onPress}
          role="tab"
          style={[styles.button, isActive && styles.active]}>
          <Text numberOfLines={1} style={styles.title}>
            {title}
          </Text>
        </Touchable>
      ))}
    </View>
  );
}

/**
 * Inactive buttons have the same border of 4 in the row's white, so titles don't jump when another
 * page becomes active.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    height: PAGE_BUTTONS_HEIGHT,
    borderBottomWidth: 0.5,
    borderBottomColor: colors.gray_7,
    backgroundColor: colors.white,
  },
  button: {
    flexGrow: 1, // the longest word has the most space
    paddingHorizontal: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 4,
    borderBottomColor: colors.white,
  },
  active: { borderBottomColor: colors.green_4 },
  title: { fontFamily: fonts.lato.bold, textTransform: 'uppercase' },
});
