/*
 * Draws the bar in which a message is written, with recipe suggestions above it while a name is
 * being typed. The text and tags live in the parent's form: they come in as props, and edits go
 * back through change. The only state kept here is the text last typed into this field, which
 * tells typing in the bar from a caption that was set elsewhere.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View, type TextInput as NativeTextInput } from 'react-native';

import { IconButton } from '@/components/controls/IconButton';
import { InputField } from '@/components/controls/InputField';
import { useTranslation } from '@/i18n';
import { keepFocus } from '@/platform/keepFocus';
import { colors, styling } from '@/theme';

import type { ChangeMessage, ComposeForm } from './composeForm';
import { findTypedRecipe, nameRecipe } from './composing';
import { SuggestedTags } from './SuggestedTags';

interface GroupChatInputProps extends Pick<ComposeForm, 'caption' | 'tags'> {
  /**
   * False until the room has loaded; text can be written before that.
   */
  canSend: boolean;
  change: ChangeMessage;
  onSubmit: () => void;
  showMedia: () => void;
}

/** The bar at the foot of a room. An "@" offers recipes to name. */
export function GroupChatInput(props: GroupChatInputProps) {
  const { canSend, caption, tags, change, onSubmit, showMedia } = props;
  const { t } = useTranslation();
  const input = useRef<NativeTextInput>(null);
  const [written, setWritten] = useState(''); // here, not beside a picture
  const typed = written === caption ? findTypedRecipe(caption) : null;
  // Stricter than the composer's own check, which accepts media without words; those are submitted
  // from the preview.
  const isIdle = !canSend || caption.trim() === '';
  return (
    <>
      {typed && (
        <SuggestedTags
          onPress={(recipe) => {
            change(nameRecipe({ caption, tags }, typed.written, recipe));
            // Pressing a suggestion can take the focus from the field, so it is given back for the
            // user to write on.
            input.current?.focus();
          }}
          query={typed.query}
        />
      )}
      <View style={styles.bar}>
        <IconButton
          color={colors.gray_3}
          icon={{ set: 'material', name: 'add-circle-outline' }}
          label={t('general:GENERAL_ADD')}
          onPress={showMedia}
          size={28}
        />
        <InputField
          containerStyle={styles.field}
          fieldStyle={styles.pill}
          grows
          multiline
          onChangeText={(text) => {
            // Both calls need the same text. Without the second, written would lag behind the
            // caption and no recipe would be offered.
            change({ caption: text });
            setWritten(text);
          }}
          placeholder={t('general:GENERAL_SEND_YOUR_MESSAGE')}
          ref={input}
          style={styles.input}
          testID="chat_input"
          value={caption}
        />
        <IconButton
          {...keepFocus}
          color={colors.white}
          disabled={isIdle}
          disc={isIdle ? colors.gray_18 : colors.red_1}
          icon={{ set: 'material', name: 'send' }}
          label={t('general:GENERAL_SEND')}
          onPress={onSubmit}
          size={18}
          testID="chat_send_btn"
        />
      </View>
    </>
  );
}

/**
 * The bar aligns to its lower edge, so the buttons stay at the foot while the field grows. A
 * single line takes 20 + 2 × 10 = 40 points, so minHeight 44 applies, and a radius of 22 makes the
 * ends half circles. At 110 points the field stops growing, with about four and a half lines in
 * view.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    paddingLeft: 8,
    paddingRight: styling.margin - 2, // the disc ends at the margin
    paddingVertical: 8,
    borderTopWidth: 0.5,
    borderTopColor: colors.gray_7,
    backgroundColor: colors.white,
  },
  field: { flex: 1, marginRight: 4 },
  pill: { minHeight: 44, borderRadius: 22, backgroundColor: colors.white_6 },
  input: { maxHeight: 110, paddingVertical: 10, lineHeight: 20 },
});
