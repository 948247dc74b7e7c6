/*
 * Lays out a page with a header bar and a scrolling column over a coloured glow. The glow lies
 * outside the scrolling part and stays in place while bar and children move together.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Text } from '@/components/controls/Text';
import { FormPage } from '@/platform/FormPage';
import { colors, fonts } from '@/theme';

interface AuthPageProps {
  /**
   * The only required part of the bar; title and right side may be left out.
   */
  left: ReactNode;
  /**
   * Only undefined leaves the heading out; empty text still renders it, and it takes up the free
   * width.
   */
  title?: string;
  right?: ReactNode;
  hasLine?: boolean; // below the bar
  children: ReactNode;
  /** Space between the focused field and the keyboard, so that the next button stays visible. */
  bottomOffset?: number;
  testID?: string;
}

/** The layout of the pages before the sign-in: a header, and a column that scrolls if it has to. */
export function AuthPage({
  left,
  title,
  right,
  hasLine = false,
  children,
  bottomOffset = 112,
  testID,
}: AuthPageProps) {
  // The insets become padding of the scrolled content, so the ground and glow reach behind the
  // status bar. A bottom inset of 34 gives a padding of 46.
  const insets = useSafeAreaInsets();
  return (
    <View style={styles.ground}>
      <LinearGradient colors={[colors.red_14, colors.white]} style={styles.glow} />
      <FormPage
        bottomOffset={bottomOffset}
        contentContainerStyle={[
          styles.page,
          { paddingTop: insets.top, paddingBottom: insets.bottom + 12 },
        ]}
        testID={testID}>
        <View style={[styles.bar, hasLine && styles.line]}>
          {left}
          {title !== undefined && (
            <Text numberOfLines={1} role="heading" style={styles.title}>
              {title}
            </Text>
          )}
          {right}
        </View>
        {children}
      </FormPage>
    </View>
  );
}

/**
 * The line's margin of -20 cancels the page's side padding so that the border spans the whole
 * column, and its own padding puts the content back in place; change these three together.
 * `flexGrow` lets a short page fill the height and a long one scroll.
 */
const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: colors.white },
  glow: { position: 'absolute', top: 0, left: 0, right: 0, height: '42%' },
  page: {
    flexGrow: 1,
    width: '100%',
    maxWidth: 480,
    alignSelf: 'center',
    paddingHorizontal: 20,
  },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    minHeight: 52,
  },
  line: {
    marginHorizontal: -20,
    paddingHorizontal: 20,
    borderBottomWidth: 1,
    borderBottomColor: colors.gray_12,
  },
  title: { flex: 1, fontFamily: fonts.lato.bold, fontSize: 18 },
});
