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
  tag: TypedTag | null; // looked for only while the user types
}

const empty: Draft = { comment: '', commentId: null, tag: null };

/** What is being written about a recipe or a post. It stays until the server has it. */
export function useCommentInput({ id, type }: { id: number; type: CommentType }) {
  const { t } = useTranslation();
  const [{ comment, commentId, tag }, setDraft] = useState(empty);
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
      setDraft({ comment: text, commentId, tag: findTypedTag(text) }),
    matchHandler: (suggestion: TagSuggestion) =>
      tag &&
      setDraft({ comment: insertTag(comment, tag, writeTag(suggestion)), commentId, tag: null }),
    onStartEdit: (editedId: number, text: string) =>
      setDraft({ comment: text, commentId: editedId, tag: null }),
    onCancelEdit: () => setDraft(empty),
    onSubmitComment: async () => {
      if (await action()) setDraft(empty);
    },
  };
}
