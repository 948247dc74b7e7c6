/*
 * Edits the text of a story and tells its owner where the cursor is, so that the owner can find
 * the hashtag being written. Text and cursor both belong to the owner: typing and the challenge
 * button report the two together through `change`, while mere cursor moves come through a short
 * timer. A cursor marked as forced goes the other way and is set in the native field.
 */
import { useEffect, useRef, type Ref } from 'react';
import { StyleSheet, View, type TextInput as NativeTextInput } from 'react-native';

import { Button } from '@/components/controls/Button';
import { TextInput } from '@/components/controls/TextInput';
import { HintBubble } from '@/components/overlay/HintBubble';
import { DoneBar } from '@/components/submission/DoneBar';
import { HAS_SEEN_COMMENT_INPUT_TOOLTIP } from '@/config/storageKeys';
import { useOneTimeHint } from '@/hooks/useOneTimeHint';
import { useTranslation } from '@/i18n';
import { dismissKeyboard } from '@/platform/keyboard';
import { radii, styling, textStyles } from '@/theme';

import { cursorAfter, type Cursor } from './hashtags';

interface StoryTextInputProps {
  value: string;
  /**
   * With `isForced` the field is made to put its cursor there; without it, this is only what the
   * field last reported.
   */
  cursor: Cursor;
  onChange: (text: string) => void;
  onMoveCursor: (cursor: Cursor) => void;
  ref: Ref<NativeTextInput>;
}

const CURSOR_DELAY = 50; // ms
/**
 * Ties the field to the `DoneBar` below, so both must use the same id.
 */
const KEYBOARD_BAR = 'story_text';

/** The text of a cooking story, and the way to name a challenge in it. */
export function StoryTextInput({
  value,
  cursor,
  onChange,
  onMoveCursor,
  ref,
}: StoryTextInputProps) {
  const { t } = useTranslation();
  const hint = useOneTimeHint(HAS_SEEN_COMMENT_INPUT_TOOLTIP);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Stops a waiting cursor report when the form goes away.
  useEffect(() => () => clearTimeout(timer.current), []);

  // Phones and browsers tell the text and the cursor in different orders: what comes with the text
  // counts at once, and the cursor alone a moment later.
  const change = (text: string) => {
    // `value` is still the old text here, as the owner's update arrives with the next render;
    // `cursorAfter` needs both to work out the new position.
    onChange(text);
    onMoveCursor({ position: cursorAfter(value, text) });
  };
  // Each move restarts the wait, so of several quick ones only the last position is reported.
  const moveCursor = (position: number) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => onMoveCursor({ position }), CURSOR_DELAY);
  };
  // Goes through `change` so that the cursor is reported with the text: "Yum " becomes "Yum #",
  // and the owner sees both at once.
  const addHashtag = () => {
    change(`${value}#`);
    dismissKeyboard();
  };
  // `selection` is passed only for a forced cursor. Passing it all the time would tie the native
  // cursor to a position that reaches the owner late. The next ordinary report has no `isForced`
  // and frees the field again.
  return (
    <View style={styles.block}>
      <TextInput
        grows
        inputAccessoryViewID={KEYBOARD_BAR}
        multiline
        onChangeText={change}
        onFocus={hint.hide}
        onSelectionChange={({ nativeEvent }) => moveCursor(nativeEvent.selection.start)}
        placeholder={t('submission:SUBMISSION_WRITE_YOUR_POST')}
        ref={ref}
        {...(cursor.isForced && { selection: { start: cursor.position, end: cursor.position } })}
        style={styles.input}
        testID="post_comment"
        value={value}
      />
      <View style={styles.tag}>
        {hint.isVisible && (
          <HintBubble
            onPress={hint.hide}
            pointsTo="below"
            style={styles.hint}
            title={t('submission:SUBMISSION_TAG_CHALLENGE_TOOLTIP')}
          />
        )}
        <Button
          onPress={addHashtag}
          style={styles.button}
          title={t('submission:SUBMISSION_TAG_CHALLENGE')}
          variant="outline"
        />
      </View>
      <DoneBar id={KEYBOARD_BAR} />
    </View>
  );
}

/**
 * The hint is lifted by the button's minimum height and 10 more, so that it sits above the button
 * it points to.
 */
const styles = StyleSheet.create({
  block: { gap: styling.gap },
  input: {
    ...textStyles.reading,
    minHeight: 100,
    maxHeight: 150,
    textAlignVertical: 'top',
  },
  tag: { alignItems: 'flex-start' },
  button: { minHeight: styling.touch, borderRadius: radii.round },
  hint: { bottom: styling.touch + 10 },
});
