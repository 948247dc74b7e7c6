/*
 * Asks for the reason of a report in up to two sheets and hands the answer to `onReport`. The
 * parent opens the first sheet through `isVisible`; the second one, with a text field, depends on
 * this component's own state and opens for reasons marked `isExplained`. A plain reason is
 * reported as soon as it is pressed, while an explained one goes through `submit`, which sends the
 * typed text without the label.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { InputField } from '@/components/controls/InputField';
import { useTranslation, type TextKey } from '@/i18n';
import { showToast } from '@/services/toast';
import { styling } from '@/theme';

import { ActionSheet } from './ActionSheet';
import type { CloseOverlay } from './FocusOverlay';

export interface ReportReason {
  label: TextKey;
  isExplained?: boolean; // the user has to say more
  isWarning?: boolean;
  testID?: string;
}

interface ReportSheetProps {
  isVisible: boolean;
  onClose: CloseOverlay;
  reasons: ReportReason[];
  /**
   * Gets the label in the user's language or the typed text, not a `TextKey`. For typed text the
   * result matters: only true clears the field.
   */
  onReport: (reason: string) => Promise<boolean>;
  title?: string;
}

/** Asks why something is reported, and for some reasons to explain it. */
export function ReportSheet({ isVisible, onClose, reasons, onReport, title }: ReportSheetProps) {
  const { t } = useTranslation();
  const [isExplaining, setExplaining] = useState(false);
  // Kept here and not in the second sheet, so a half-written explanation is still there when that
  // sheet is closed and opened again.
  const [text, setText] = useState('');
  const submit = async () => {
    if (!text) {
      const message = t('toast:TOAST_FAILED_INLUDE_REPORT_REASONS');
      showToast({ type: 'danger', message });
    } else if (await onReport(text)) {
      setText(''); // otherwise what the user wrote stays
    }
  };
  return (
    <>
      <ActionSheet
        isVisible={isVisible}
        onClose={onClose}
        options={reasons.map(({ label, isExplained, ...look }) => ({
          ...look,
          label: t(label),
          onPress: () => (isExplained ? setExplaining(true) : void onReport(t(label))),
        }))}
        {...(title !== undefined && { title })}
      />
      <ActionSheet
        isVisible={isExplaining}
        onClose={() => setExplaining(false)}
        options={[
          { label: t('general:GENERAL_SUBMIT'), onPress: () => void submit(), isWarning: true },
        ]}>
        <InputField
          autoFocus
          containerStyle={styles.entry}
          multiline
          numberOfLines={4}
          onChangeText={setText}
          placeholder={t('settings:REPORT_INPUT_PLACEHOLDER')}
          style={styles.text}
          value={text}
        />
      </ActionSheet>
    </>
  );
}

const styles = StyleSheet.create({
  entry: { margin: styling.margin },
  text: { height: 112, textAlignVertical: 'top' },
});
