import { useState } from 'react';

import type { CommentType } from '@/config/constants';
import { submitComment } from '@/hooks/api/comments';
import type { TagSuggestion } from '@/hooks/api/tagging';
import { lastingForms, useLastingForm } from '@/hooks/lastingForms';
import { useUserAction } from '@/hooks/useUserAction';
import { useTranslation } from '@/i18n';

import { findTypedTag, insertTag, type TypedTag, writeTag } from './commentTags';

interface Draft {
  comment: string;
  commentId: number | null; // of the comment that is being changed
  unsent: string; // the text from before an edit, restored after it
}

const empty: Draft = { comment: '', commentId: null, unsent: '' };
const drafts = lastingForms('comments', empty);

/** The state of a comment field. The text stays until the server has it, also if the page closes. */
export function useCommentInput({ id, type }: { id: number; type: CommentType }) {
  const { t } = useTranslation();
  const { values: draft, change } = useLastingForm(drafts, `${type} ${id}`);
  const { comment, commentId } = draft;
  const [tag, setTag] = useState<TypedTag | null>(null); // only while the user types
  const finish = () => {
    setTag(null);
    // The user may have come back and written on while it was being sent.
    change((now) =>
      now.comment === comment && now.commentId === commentId
        ? { ...empty, comment: now.unsent }
        : {}
    );
  };
  const { action, isLoading } = useUserAction<void>({
    act: () => submitComment({ type, id, comment, commentId }),
    success: t('toast:TOAST_SUCCESS_COMMENT_SUBMIT'),
    failure: t('toast:TOAST_FAILED_COMMENT_SUBMIT'),
  });
  return {
    comment,
    isEdit: commentId !== null,
    tag,
    isSubmittingComment: isLoading,
    onChangeComment(text: string) {
      change({ comment: text });
      setTag(findTypedTag(text));
    },
    matchHandler(suggestion: TagSuggestion) {
      if (tag) change({ comment: insertTag(comment, tag, writeTag(suggestion)) });
      setTag(null);
    },
    onStartEdit(editedId: number, text: string) {
      if (isLoading) return; // the text that is being sent would be restored later
      const unsent = commentId === null ? comment : draft.unsent;
      change({ comment: text, commentId: editedId, unsent });
      setTag(null);
    },
    onCancelEdit: finish,
    onSubmitComment: async () => {
      const isSent = await action();
      if (isSent) finish();
      return isSent;
    },
  };
}
