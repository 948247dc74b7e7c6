import { useEffect, useRef, useState } from 'react';

import { go } from '@/routing/navigate';
import { openDraft, type DraftForms } from '@/services/drafts';

export type PostKind = 'cookingStory' | 'question' | 'recommendation';

/**
 * What is being written in a post's form. Every change is kept as its draft, so that neither a call
 * nor a crash loses it. `resumed` is the draft that the form goes on with.
 */
export function usePostForm<Kind extends PostKind>(
  kind: Kind,
  opened: DraftForms[Kind],
  resumed: DraftForms[Kind] | undefined
) {
  const [first] = useState(opened);
  const [values, setValues] = useState(first);
  const [draft] = useState(() => openDraft(kind, resumed));
  const isResumed = resumed !== undefined;
  useEffect(() => {
    if (values === first) return;
    const isUntouched = !isResumed && JSON.stringify(values) === JSON.stringify(first);
    void draft.write(isUntouched ? null : values);
  }, [draft, values, first, isResumed]);

  const isHandedOver = useRef(false);
  return {
    values,
    /** Takes fields, or makes them from what the form holds by then. */
    change(
      fields: Partial<DraftForms[Kind]> | ((now: DraftForms[Kind]) => Partial<DraftForms[Kind]>)
    ) {
      setValues((now) => ({ ...now, ...(typeof fields === 'function' ? fields(now) : fields) }));
    },
    draft,
    /** Hands the post over for publishing, once however often that is asked for. */
    publish(queue: () => void) {
      if (isHandedOver.current) return;
      isHandedOver.current = true;
      void draft.save(values);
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
