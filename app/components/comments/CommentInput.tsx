/*
 * Shows the comment field with its send button, a cancel button during an edit, and suggestions
 * above while a tag is typed. The text, the tag and the edit state come from useCommentInput:
 * typing goes in through onChangeComment, and a picked suggestion through matchHandler. This
 * component adds focus, the padding for the keyboard and the hiding of suggestions. A parent
 * steers it through the ref, for example to begin an edit from a comment's menu.
 */
import { useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, View, type TextInput as NativeTextInput } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { IconButton } from '@/components/controls/IconButton';
import { InputField } from '@/components/controls/InputField';
import type { CommentType } from '@/config/constants';
import { useTranslation } from '@/i18n';
import { keepFocus } from '@/platform/keepFocus';
import { useKeyboardOffset } from '@/platform/keyboard';
import { colors, styling } from '@/theme';

import { TagsSuggestion } from './TagsSuggestion';
import { useCommentInput } from './useCommentInput';

export interface CommentInputHandle {
  focus: () => void;
  editComment: (id: number, comment: string) => void;
  /** Takes the text as if it had been typed. */
  onWelcomePress: (text: string) => void;
}

interface CommentInputProps {
  id: number; // of the recipe or post
  commentType: CommentType;
  onSent?: () => void; // a new one
  ref?: Ref<CommentInputHandle>;
}

/** The bar at the foot of a page of comments, to write one or to change an own one. */
export function CommentInput({ id, commentType, onSent, ref }: CommentInputProps) {
  const { t } = useTranslation();
  const insets = useSafeAreaInsets();
  const input = useRef<NativeTextInput>(null);
  const draft = useCommentInput({ id, type: commentType });
  const { comment, tag, isEdit, isSubmittingComment } = draft;
  // Spaces and line breaks alone count as blank and disable sending.
  const isBlank = comment.trim() === '';

  // There is no dependency list, so the handle is renewed with each render and its methods use the
  // current draft.
  useImperativeHandle(ref, () => ({
    focus: () => input.current?.focus(),
    editComment: draft.onStartEdit,
    onWelcomePress(text) {
      draft.onChangeComment(text);
      input.current?.focus();
    },
  }));

  // Suggestions hide with the keyboard, and show again with the next letter.
  const isKeyboardShown = useKeyboardOffset() > 0;
  const [isDismissed, setDismissed] = useState(false);
  // The cleanup does the work: it runs when isKeyboardShown goes from true to false, so the
  // suggestions are dismissed as the keyboard leaves, not as it comes.
  useEffect(() => {
    if (isKeyboardShown) return () => setDismissed(true);
    return undefined;
  }, [isKeyboardShown]);

  const send = async () => {
    // isEdit is still the value from the render in which send was pressed, so an edit is told from
    // a new comment even if the draft has changed during the wait.
    if ((await draft.onSubmitComment()) && !isEdit) onSent?.();
  };
  // The keyboard covers the bottom inset, so an inset of 34 pads the bar by 34 at rest and by 0
  // while typing. The key on the suggestions remounts them when the kind of tag changes, so no
  // state of the old kind is carried over.
  return (
    <View style={[styles.bar, { paddingBottom: isKeyboardShown ? 0 : insets.bottom }]}>
      {tag && (
        <TagsSuggestion
          isVisible={!isDismissed}
          key={tag.kind}
          kind={tag.kind}
          onPress={(suggestion) => {
            draft.matchHandler(suggestion);
            input.current?.focus();
          }}
          query={tag.query}
        />
      )}
      <View style={styles.row}>
        {isEdit && (
          <IconButton
            color={colors.red_4}
            edge="left"
            icon={{ set: 'material', name: 'cancel' }}
            label={t('general:GENERAL_CANCEL')}
            onPress={draft.onCancelEdit}
          />
        )}
        <InputField
          containerStyle={styles.field}
          editable={!isSubmittingComment}
          fieldStyle={styles.pill}
          grows
          multiline
          onChangeText={(text) => {
            setDismissed(false);
            draft.onChangeComment(text);
          }}
          placeholder={t('general:GENERAL_WRITE_COMMENTS')}
          ref={input}
          style={styles.input}
          testID="comment_input"
          value={comment}
        />
        <IconButton
          {...keepFocus}
          color={isBlank ? colors.gray_11 : colors.red_1}
          disabled={isBlank}
          icon={{ set: 'material', name: 'send' }}
          isLoading={isSubmittingComment}
          label={t('general:GENERAL_SEND')}
          onPress={() => void send()}
          testID="comment_send_btn"
        />
      </View>
    </View>
  );
}

/**
 * The pill's radius is half its least height, 22 of 44, which gives a field of one line round
 * ends.
 */
const styles = StyleSheet.create({
  bar: { backgroundColor: colors.white, borderTopWidth: 0.5, borderTopColor: colors.gray_7 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingLeft: styling.margin,
    paddingRight: 8,
    paddingVertical: 8,
  },
  field: { flex: 1 },
  pill: { minHeight: 44, borderRadius: 22, backgroundColor: colors.white_6 },
  input: { maxHeight: 80, paddingVertical: 8 }, // three whole lines
});
