import { useRef, useState } from 'react';

import { openDraft, type DraftForms, type DraftKind } from '@/services/drafts';

import { useFormValues } from './useFormValues';

/**
 * What is being written in a form. Every change is kept as its draft, so that neither a call nor a
 * crash loses it. `resumed` is the draft that the form goes on with.
 */
export function useDraftForm<Kind extends DraftKind>(
  kind: Kind,
  opened: DraftForms[Kind],
  resumed: DraftForms[Kind] | undefined
) {
  const [first] = useState(opened);
  const { values, latest, change } = useFormValues(first);
  const coming = useRef<Promise<boolean>>(undefined);
  const [draft] = useState(() => openDraft(kind, resumed));
  return {
    values,
    change(fields: Parameters<typeof change>[0]) {
      change(fields);
      // Here, not in an effect: a picture may come when the form is closed.
      const isUntouched = !resumed && JSON.stringify(latest.current) === JSON.stringify(first);
      void draft.write(isUntouched ? null : latest.current);
    },
    /** For photos and videos that take a moment: whoever saves or publishes waits for them. */
    waitFor(work: Promise<boolean | undefined>) {
      const all = Promise.all([coming.current, work]).then((came) => !came.includes(false));
      coming.current = all;
      void all.then(() => {
        if (coming.current === all) coming.current = undefined;
      });
    },
    /** What the form holds once everything is in it, and whether all came that was waited for. */
    async complete() {
      const isWhole = (await coming.current) ?? true;
      return { form: latest.current, isWhole };
    },
    draft,
  };
}
