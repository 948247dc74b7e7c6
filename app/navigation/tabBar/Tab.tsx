/*
 * Renders a tab as an icon above a label and, on a press, logs the key if there is one and then
 * navigates to its route. The caller decides whether it is active, which sets the colour handed to
 * `renderIcon` and the style of the label.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { useContentLanguage } from '@/hooks/useContentLanguage';
import { go } from '@/routing/navigate';
import { logAnalytics } from '@/services/analytics';
import { colors } from '@/theme';

interface TabProps {
  /**
   * These are the navigator's own names, with their mixed capitals and the space, and are passed
   * on to `go` unchanged.
   */
  route: 'Home Threads' | 'experiences' | 'create' | 'cook' | 'shop' | 'Profile';
  label: string;
  renderIcon: (color: string) => ReactNode;
  isActive?: boolean;
  /**
   * Without it a press navigates but logs nothing, as with the Create button.
   */
  analyticsKey?: string;
  testID: string;
}

/** One button of the tab bar. */
export function Tab({
  route,
  label,
  renderIcon,
  isActive = false,
  analyticsKey,
  testID,
}: TabProps) {
  // English content brings the shop as a sixth tab, so each button gets narrower and the label
  // shrinks from 12 to 10.
  const isOneOfSix = useContentLanguage() === 'en';
  const press = () => {
    if (analyticsKey) logAnalytics(analyticsKey);
    go(route);
  };
  return (
    <Touchable
      aria-selected={isActive}
      onPress={press}
      role="tab"
      style={styles.tab}
      testID={testID}>
      {renderIcon(isActive ? colors.red_12 : colors.gray_23)}
      <Text
        numberOfLines={1}
        style={[styles.label, isOneOfSix && styles.small, isActive && styles.active]}>
        {label}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 3 },
  label: { fontSize: 12, lineHeight: 16, marginHorizontal: -4 }, // the longest fills its button
  small: { fontSize: 10, lineHeight: 14 },
  active: { color: colors.red_4 },
});
