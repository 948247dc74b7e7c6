import { useEffect, useRef, useState } from 'react';

import { openDraft, type DraftForms, type DraftKind } from '@/services/drafts';

import { useFormValues } from './useFormValues';

/**
 * The state of a form with a draft. Every change is saved, so that neither a phone call nor a crash
 * loses it. `resumed` is the draft that the form was opened with.
 */
export function useDraftForm<Kind extends DraftKind>(
  kind: Kind,
  opened: DraftForms[Kind],
  resumed: DraftForms[Kind] | undefined
) {
  const [first] = useState(opened);
  const { values, latest, change } = useFormValues(first);
  const pendingMedia = useRef<Promise<boolean>>(undefined);
  const [draft] = useState(() => openDraft(kind, resumed));
  useEffect(() => draft.close, [draft]);
  return {
    values,
    latest: () => latest.current,
    change(fields: Parameters<typeof change>[0]) {
      change(fields);
      // Not in an effect: a picture may arrive when the form is unmounted already.
      const isUntouched = !resumed && JSON.stringify(latest.current) === JSON.stringify(first);
      void draft.write(isUntouched ? null : latest.current);
    },
    /** Photos and videos take a moment to arrive: publishing waits for them. */
    waitFor(work: Promise<boolean | undefined>) {
      const all = Promise.all([pendingMedia.current, work]).then((came) => !came.includes(false));
      pendingMedia.current = all;
      void all.then(() => {
        if (pendingMedia.current === all) pendingMedia.current = undefined;
      });
    },
    /** The form once all files have arrived, and whether none of them failed. */
    async complete() {
      const isWhole = (await pendingMedia.current) ?? true;
      return { form: latest.current, isWhole };
    },
    draft,
  };
}
