/*
 * Lays out the top row of the wizard, with the way back on the left and the two buttons on the
 * right. It keeps no state: the parent decides what is loading, disabled or busy and handles each
 * press.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { BackIcon } from '@/components/header/BackIcon';
import { useTranslation } from '@/i18n';
import { colors, styling } from '@/theme';

/**
 * One value names the button that shows a spinner, so two can't spin at once.
 */
export type WizardButton = 'back' | 'save' | 'action';

interface WizardHeaderProps {
  onBack: () => void;
  onSave: () => void;
  /**
   * Shown as it is, so it has to be translated already.
   */
  action: string;
  onAction: () => void;
  /**
   * Concerns the action alone. Back and saving stay possible.
   */
  disabled?: boolean;
  loading?: WizardButton | undefined; // shows a spinner
  isBusy?: boolean; // takes no press, and looks as ever
}

/** The ways out of the wizard: back, into the drafts, and on. */
export function WizardHeader({
  onBack,
  onSave,
  action,
  onAction,
  disabled,
  loading,
  isBusy = false,
}: WizardHeaderProps) {
  const { t } = useTranslation();
  return (
    <View style={[styles.header, isBusy && styles.busy]}>
      <View style={styles.back}>
        <BackIcon isLoading={loading === 'back'} onPress={onBack} />
      </View>
      <Button
        isLoading={loading === 'save'}
        onPress={onSave}
        style={styles.button}
        title={t('recipeUpload:RECIPE_SAVE_DRAFT')}
        variant="outline"
      />
      <Button
        disabled={disabled}
        isLoading={loading === 'action'}
        onPress={onAction}
        style={styles.button}
        testID="wizard_next_btn"
        title={action}
      />
    </View>
  );
}

/**
 * pointerEvents on the row also stops presses on everything inside it, without the look of
 * disabled buttons. The growing back area pushes the two buttons to the right.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: styling.margin,
    paddingVertical: 6,
    backgroundColor: colors.white,
  },
  busy: { pointerEvents: 'none' },
  back: { flexGrow: 1 },
  button: { flexShrink: 1, minHeight: styling.touch, paddingHorizontal: 14, paddingVertical: 4 },
});
