/*
 * Draws one line of a settings list: a title that takes the free width, then optionally a value, a
 * spinner and an arrow. It keeps no state, so its look and whether it reacts to a press follow
 * from its props alone.
 */
import { ActivityIndicator, StyleSheet } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { colors, styling, textStyles } from '@/theme';

interface SettingsRowProps {
  title: string;
  value?: string;
  /**
   * Without it the row is disabled and has no button role, so it merely informs.
   */
  onPress?: (() => void) | undefined;
  /**
   * Draws the arrow and nothing more; the navigation has to come from onPress.
   */
  opensPage?: boolean;
  /**
   * Disables the row while true, so that a running action can't be started again by a second
   * press.
   */
  isLoading?: boolean;
  testID?: string;
}

export const SettingsRow = ({
  title,
  value = '',
  onPress,
  opensPage = false,
  isLoading = false,
  testID,
}: SettingsRowProps) => (
  <Touchable
    aria-busy={isLoading}
    disabled={!onPress || isLoading}
    onPress={onPress}
    role={onPress ? 'button' : undefined}
    style={styles.row}
    testID={testID}>
    <Text style={styles.title}>{title}</Text>
    {value !== '' && <Text style={styles.value}>{value}</Text>}
    {isLoading && <ActivityIndicator color={colors.red_1} />}
    {opensPage && (
      <Icon
        color={colors.gray_11}
        name="chevron-right"
        set="material"
        size={20}
        style={styles.way}
      />
    )}
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 52,
    paddingHorizontal: styling.margin,
    paddingVertical: 8,
  },
  title: { ...textStyles.reading, flex: 1 },
  value: { ...textStyles.text, flexShrink: 1, color: colors.gray_11 },
  way: { marginRight: -6 }, // the arrow itself ends at the margin
});
