import { useEffect, useRef, useState } from 'react';

import { readDraftSlots, type DraftSlots } from '@/services/drafts';
import { PROFILE_PAGE_EVENTS, useBusEvent } from '@/services/eventBus';

const PAUSE = 300; // ms: an open form changes its draft with every letter

/** The user's drafts. Follows changes by open forms. */
export function useDraftSlots() {
  const [slots, setSlots] = useState<DraftSlots>({});
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const readAfter = (pause: number) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      readDraftSlots().then(setSlots, () => {}); // keeps the last result
    }, pause);
  };
  useEffect(() => {
    readAfter(0);
    return () => clearTimeout(timer.current);
  }, []);
  useBusEvent(PROFILE_PAGE_EVENTS.REFETCH_DRAFTS, () => readAfter(PAUSE));
  useBusEvent(PROFILE_PAGE_EVENTS.DISCARD_DRAFT, (slot) =>
    setSlots((now) => ({ ...now, [slot]: undefined }))
  );
  return slots;
}
