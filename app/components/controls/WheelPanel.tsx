/*
 * Lays out a heading with a close button, optional content, a row of wheels and a save button. It
 * holds no choice itself: the caller keeps the wheels' values and reads them in `onSave`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors, styling, textStyles } from '@/theme';

import { Button } from './Button';
import { CloseButton } from './CloseButton';
import { Text } from './Text';

interface WheelPanelProps {
  title: string;
  saveTitle: string;
  onSave: () => void;
  onClose: () => void;
  children: ReactNode; // the wheels
  about?: ReactNode; // above them
  isDark?: boolean;
  /**
   * Start of the test IDs: the default gives `wheels_modal_close_btn`, `wheels_date_picker` and
   * `wheels_save_btn`.
   */
  testName?: string;
}

/** The content of a sheet with wheel pickers. The choice counts once it is saved. */
export function WheelPanel({
  title,
  saveTitle,
  onSave,
  onClose,
  children,
  about,
  isDark = false,
  testName = 'wheels',
}: WheelPanelProps) {
  const color = isDark ? colors.white : colors.black;
  return (
    <View style={styles.panel}>
      <View style={styles.header}>
        <Text role="heading" style={[styles.title, { color }]}>
          {title}
        </Text>
        <CloseButton
          color={color}
          edge="right"
          onPress={onClose}
          testID={`${testName}_modal_close_btn`}
        />
      </View>
      {about}
      <View style={styles.wheels} testID={`${testName}_date_picker`}>
        {children}
      </View>
      <Button
        onPress={() => {
          // Saving comes first, so the caller's choice is still there when it is read. The panel
          // closes right after the call, without waiting for anything asynchronous that `onSave`
          // starts.
          onSave();
          onClose();
        }}
        testID={`${testName}_save_btn`}
        title={saveTitle}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: styling.gap, padding: styling.margin },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { ...textStyles.title, flexShrink: 1 },
  wheels: { flexDirection: 'row', alignItems: 'center', gap: styling.gap },
});
