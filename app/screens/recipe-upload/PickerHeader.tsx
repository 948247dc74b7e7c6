/*
 * Lays out a back button, a title and, if onDone is given, a button to finish. Going back calls
 * onBack with false.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { Text } from '@/components/controls/Text';
import { BackIcon } from '@/components/header/BackIcon';
import type { CloseOverlay } from '@/components/overlay/FocusOverlay';
import { useTranslation } from '@/i18n';
import { colors, styling, textStyles } from '@/theme';

interface PickerHeaderProps {
  title: string;
  onBack: CloseOverlay;
  /**
   * Without it the right side stays empty but keeps its width.
   */
  onDone?: () => void;
}

/** The top of a screen on which something is chosen for the recipe. */
export function PickerHeader({ title, onBack, onDone }: PickerHeaderProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.header}>
      <View style={styles.side}>
        <BackIcon onPress={() => onBack(false)} />
      </View>
      <Text numberOfLines={2} role="heading" style={styles.title}>
        {title}
      </Text>
      <View style={[styles.side, styles.right]}>
        {onDone && <Button onPress={onDone} title={t('general:GENERAL_DONE')} variant="link" />}
      </View>
    </View>
  );
}

/**
 * Both sides have the same fixed width of 64, so the title between them is centred on the screen
 * whether or not there is a button on the right. Making one side wider alone would shift the
 * title. Long titles wrap to two lines, and the header grows from its minimum height of 48.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    paddingVertical: 6,
    paddingHorizontal: styling.margin,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.gray_7,
  },
  side: { width: 64, alignItems: 'flex-start' },
  right: { alignItems: 'flex-end' },
  title: { ...textStyles.title, flex: 1, textAlign: 'center' },
});
