import { useEffect, useState } from 'react';

import { readDraftSlots, type DraftSlots } from '@/services/drafts';
import { PROFILE_PAGE_EVENTS, useBusEvent } from '@/services/eventBus';

/** The drafts of the user as they are now, whatever form changes them meanwhile. */
export function useDraftSlots() {
  const [slots, setSlots] = useState<DraftSlots>({});
  const read = () => void readDraftSlots().then(setSlots, () => {}); // they stay as they were
  useEffect(read, []);
  useBusEvent(PROFILE_PAGE_EVENTS.REFETCH_DRAFTS, read);
  useBusEvent(PROFILE_PAGE_EVENTS.DISCARD_DRAFT, (slot) =>
    setSlots((now) => ({ ...now, [slot]: undefined }))
  );
  return slots;
}
