/*
 * Edits the title of a livestream in a sheet. The typed text lives here as a draft, while the
 * title itself stays with the caller, which receives the new one through `onSave`. The save button
 * and the keyboard's submit key share one check and one function, so both follow the same rules.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { Text } from '@/components/controls/Text';
import type { CloseOverlay } from '@/components/overlay/FocusOverlay';
import { KEYBOARD_BAR } from '@/components/submission/DoneBar';
import { useTranslation } from '@/i18n';
import { colors, styling, textStyles } from '@/theme';
import { LONGEST_TITLE } from '@/utils/livestreamForm';

import { DarkField } from '../DarkField';
import { StreamSheet } from './StreamSheet';

interface EditTitleProps {
  title: string;
  isVisible: boolean;
  isLoading: boolean;
  onSave: (title: string) => void;
  onClose: CloseOverlay;
}

/** What isn't saved is still there when the sheet opens again. */
export function EditTitle({ title, isVisible, isLoading, onSave, onClose }: EditTitleProps) {
  const { t } = useTranslation();
  // `title` only fills the draft on mount. A title that changes later doesn't replace what was
  // typed, but `isSame` is compared with the new one.
  const [text, setText] = useState(title);
  // An empty draft counts as unchanged, so a title can be replaced but not removed.
  const isSame = text === title || text === '';
  // Closes the sheet right after handing over the text, without waiting for a result. `isLoading`
  // comes from the caller.
  const save = () => {
    onSave(text);
    onClose(false);
  };
  return (
    <StreamSheet
      isVisible={isVisible}
      onClose={onClose}
      testID="ls_edit_title_modal"
      title={t('livestream:EDIT_TITLE')}>
      <View style={styles.sheet}>
        <DarkField
          inputAccessoryViewID={KEYBOARD_BAR}
          maxLength={LONGEST_TITLE}
          onChangeText={setText}
          onSubmitEditing={isSame ? undefined : save}
          placeholder={t('livestream:LIVE_TITLE')}
          rightIcon={
            <Text style={styles.counter} testID="ls_edit_title_input_counter">
              {`${text.length}/${LONGEST_TITLE}`}
            </Text>
          }
          testID="ls_edit_title_input"
          value={text}
        />
        <Text style={styles.info}>{t('livestream:TITLE_CHANGE_INFO')}</Text>
        <Button
          disabled={isSame}
          isLoading={isLoading}
          onPress={save}
          testID={`ls_edit_title_modal_save_btn${isSame ? '_disabled' : ''}`}
          title={t('general:GENERAL_SAVE')}
        />
      </View>
    </StreamSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: styling.gap, padding: styling.margin },
  counter: { ...textStyles.small, paddingRight: 12, color: colors.gray_18 },
  info: { ...textStyles.text, color: colors.gray_18 },
});
