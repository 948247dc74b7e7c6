import { useRef } from 'react';

import { useDraftForm } from '@/hooks/useDraftForm';
import { go } from '@/routing/navigate';
import type { DraftForms } from '@/services/drafts';
import type { PostKind } from '@/utils/postKind';

/** What is being written in a post's form, and its way into the queue. */
export function usePostForm<Kind extends PostKind>(
  kind: Kind,
  opened: DraftForms[Kind],
  resumed: DraftForms[Kind] | undefined
) {
  const form = useDraftForm(kind, opened, resumed);
  const isHandedOver = useRef(false);
  return {
    ...form,
    /** Hands the post over for publishing, once however often that is asked for. */
    publish(queue: () => void) {
      if (isHandedOver.current) return;
      isHandedOver.current = true;
      void form.draft.save(form.values);
      try {
        queue();
        go('Feed Stories');
      } catch (error) {
        isHandedOver.current = false;
        throw error;
      }
    },
  };
}
