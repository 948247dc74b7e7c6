import { useState } from 'react';

import type { CommentType } from '@/config/constants';
import { submitComment } from '@/hooks/api/comments';
import type { TagSuggestion } from '@/hooks/api/tagging';
import { lastingForms, useLastingForm } from '@/hooks/lastingForms';
import { useUserAction } from '@/hooks/useUserAction';
import { useTranslation } from '@/i18n';

import { findTypedTag, insertTag, type TypedTag, writeTag } from './commentTags';

/** New comments, by what they are about. */
const drafts = lastingForms('comments', { comment: '' });

/**
 * The state of a comment field. A new comment stays until the server has it, also if the page closes.
 * Changes to an old one end with the page: coming back, the user would write a new one over it.
 */
export function useCommentInput({ id, type }: { id: number; type: CommentType }) {
  const { t } = useTranslation();
  const { values: draft, change } = useLastingForm(drafts, `${type} ${id}`);
  const [edit, setEdit] = useState<{ commentId: number; comment: string } | null>(null);
  const { comment, commentId } = edit ?? { ...draft, commentId: null };
  const [tag, setTag] = useState<TypedTag | null>(null); // only while the user types
  const write = (text: string) =>
    edit ? setEdit({ ...edit, comment: text }) : change({ comment: text });
  const endEdit = () => {
    setEdit(null);
    setTag(null);
  };
  const { action, isLoading } = useUserAction<void>({
    act: () => submitComment({ type, id, comment, commentId }),
    success: t('toast:TOAST_SUCCESS_COMMENT_SUBMIT'),
    failure: t('toast:TOAST_FAILED_COMMENT_SUBMIT'),
  });
  return {
    comment,
    isEdit: edit !== null,
    tag,
    isSubmittingComment: isLoading,
    onChangeComment(text: string) {
      write(text);
      setTag(findTypedTag(text));
    },
    matchHandler(suggestion: TagSuggestion) {
      if (tag) write(insertTag(comment, tag, writeTag(suggestion)));
      setTag(null);
    },
    onStartEdit(editedId: number, text: string) {
      if (isLoading) return; // its end would end this, too
      setEdit({ commentId: editedId, comment: text });
      setTag(null);
    },
    onCancelEdit: endEdit,
    onSubmitComment: async () => {
      const isSent = await action();
      if (!isSent) return false;
      endEdit();
      // The user may have come back and written on while it was being sent.
      if (!edit) change((now) => (now.comment === comment ? { comment: '' } : {}));
      return true;
    },
  };
}
