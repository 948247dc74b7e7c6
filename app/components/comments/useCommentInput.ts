import { useState } from 'react';

import type { CommentType } from '@/config/constants';
import { submitComment } from '@/hooks/api/comments';
import type { TagSuggestion } from '@/hooks/api/tagging';
import { useUserAction } from '@/hooks/useUserAction';
import { useTranslation } from '@/i18n';

import { findTypedTag, insertTag, type TypedTag, writeTag } from './commentTags';

interface Draft {
  comment: string;
  commentId: number | null; // of the comment that is being changed
  tag: TypedTag | null; // only while the user types
  unsent: string; // the text from before an edit, restored after it
}

const empty: Draft = { comment: '', commentId: null, tag: null, unsent: '' };

/** The state of a comment field. The text stays until the server has it. */
export function useCommentInput({ id, type }: { id: number; type: CommentType }) {
  const { t } = useTranslation();
  const [draft, setDraft] = useState(empty);
  const { comment, commentId, tag } = draft;
  const finish = () => setDraft(({ unsent }) => ({ ...empty, comment: unsent }));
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
    onChangeComment: (text: string) =>
      setDraft({ ...draft, comment: text, tag: findTypedTag(text) }),
    matchHandler: (suggestion: TagSuggestion) =>
      tag &&
      setDraft({ ...draft, comment: insertTag(comment, tag, writeTag(suggestion)), tag: null }),
    onStartEdit(editedId: number, text: string) {
      if (isLoading) return; // the text that is being sent would be restored later
      const unsent = commentId === null ? comment : draft.unsent;
      setDraft({ comment: text, commentId: editedId, tag: null, unsent });
    },
    onCancelEdit: finish,
    onSubmitComment: async () => {
      const isSent = await action();
      if (isSent) finish();
      return isSent;
    },
  };
}
