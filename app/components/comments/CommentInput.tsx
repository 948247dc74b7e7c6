import { useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react';
import {
  ActivityIndicator,
  StyleSheet,
  View,
  type TextInput as NativeTextInput,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Icon } from '@/components/controls/Icon';
import { TextInput } from '@/components/controls/TextInput';
import { Touchable } from '@/components/controls/Touchable';
import type { CommentType } from '@/config/constants';
import { useTranslation } from '@/i18n';
import { growingText } from '@/platform/growingText';
import { useKeyboardOffset } from '@/platform/keyboard';
import { colors } from '@/theme';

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
  ref?: Ref<CommentInputHandle>;
}

/** The bar at the foot of a page of comments, to write one or to change an own one. */
export function CommentInput({ id, commentType, ref }: CommentInputProps) {
  const { t } = useTranslation();
  const insets = useSafeAreaInsets();
  const input = useRef<NativeTextInput>(null);
  const draft = useCommentInput({ id, type: commentType });
  const { comment, tag, isEdit, isSubmittingComment } = draft;

  useImperativeHandle(ref, () => ({
    focus: () => input.current?.focus(),
    editComment: draft.onStartEdit,
    onWelcomePress(text) {
      draft.onChangeComment(text);
      input.current?.focus();
    },
  }));

  // Suggestions go with the keyboard and come back with the next letter.
  const isKeyboardShown = useKeyboardOffset() > 0;
  const [isDismissed, setDismissed] = useState(false);
  useEffect(() => {
    if (isKeyboardShown) return () => setDismissed(true);
    return undefined;
  }, [isKeyboardShown]);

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
          <Touchable
            aria-label={t('general:GENERAL_CANCEL')}
            hitSlop={10}
            onPress={draft.onCancelEdit}
            style={styles.cancel}>
            <Icon set="material" name="close" color={colors.white} size={16} />
          </Touchable>
        )}
        <TextInput
          editable={!isSubmittingComment}
          multiline
          onChangeText={(text) => {
            setDismissed(false);
            draft.onChangeComment(text);
          }}
          placeholder={t('general:GENERAL_WRITE_COMMENTS')}
          ref={input}
          style={[growingText, styles.input]}
          testID="comment_input"
          value={comment}
        />
        {isSubmittingComment ? (
          <ActivityIndicator color={colors.red_1} size="small" style={styles.send} />
        ) : (
          <Touchable
            aria-label={t('general:GENERAL_SEND')}
            disabled={!comment}
            hitSlop={6}
            onPress={() => void draft.onSubmitComment()}
            style={styles.send}
            testID="comment_send_btn">
            <Icon set="material" name="send" color={comment ? colors.red_1 : colors.gray_18} />
          </Touchable>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: colors.white, borderTopWidth: 0.5, borderTopColor: colors.gray_7 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingLeft: 16,
    paddingRight: 8,
    paddingVertical: 8,
  },
  cancel: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: colors.red_4,
  },
  input: {
    flex: 1,
    minHeight: 40,
    maxHeight: 80,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderRadius: 20,
    backgroundColor: colors.white_6,
    lineHeight: 20,
  },
  send: { alignItems: 'center', justifyContent: 'center', width: 40, height: 40 },
});
