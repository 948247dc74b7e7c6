import { useEffect, useEffectEvent } from 'react';

import { isPostGone } from '@/hooks/api/posts';
import { useDraftForm } from '@/hooks/useDraftForm';
import { useSubmitForm } from '@/hooks/useSubmitForm';
import type { DraftForms } from '@/services/drafts';
import { emptyIfBlank } from '@/utils/emptyIfBlank';
import type { PostKind } from '@/utils/postKind';

import { lacksCover } from './MediaSubmission';

/** What is being written in a post's form, and its way into the queue. */
export function usePostForm<Kind extends PostKind>(
  kind: Kind,
  opened: DraftForms[Kind],
  resumed: DraftForms[Kind] | undefined
) {
  const form = useDraftForm(kind, opened, resumed);
  const { submitForm, withdraw, isSubmitting } = useSubmitForm(kind);
  const editedId = resumed?.id;
  const becomeNew = useEffectEvent(() => form.change({ id: null } as Partial<DraftForms[Kind]>));
  useEffect(() => {
    if (editedId) void isPostGone(editedId).then((isGone) => isGone && becomeNew());
  }, [editedId]);
  return {
    ...form,
    isSubmitting,
    withdraw,
    /** Photos that are still being made smaller follow when they are ready. */
    saveDraft: () => form.draft.save(form.latest()),
    publish: (queue: (post: DraftForms[Kind]) => void, sheetClosed?: Promise<void>) =>
      submitForm({
        async complete() {
          const { form: post, isWhole } = await form.complete();
          const { title, comment } = post;
          // The form says what is missing, and stays open.
          if (!isWhole || lacksCover(post) || comment.trim() === '') return null;
          return { ...post, title: emptyIfBlank(title) };
        },
        draft: form.draft,
        queue,
        sheetClosed,
      }),
  };
}
