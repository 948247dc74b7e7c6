/*
 * An effect sends an opening event and starts a timer; its cleanup sends the session event that
 * ends it.
 */
import { useEffect } from 'react';

import { mixpanel } from '@/services/analytics';

const events = {
  brand: { opened: 'brand_detail_page', session: 'brand_detail_session', name: 'brand_name' },
  product: { opened: 'product_page', session: 'product_session', name: 'product_name' },
};

/** Tells analytics which record a page shows, and how long it does. */
export function useRecordSession(kind: keyof typeof events, record: RecordName) {
  useEffect(() => {
    const event = events[kind];
    const fields = { id: record.id, [event.name]: record.name };
    mixpanel.timeEvent(event.session);
    mixpanel.track(event.opened, fields);
    // Runs on unmount and also when kind or the record object changes, so a new object with equal
    // fields starts another session.
    return () => mixpanel.track(event.session, fields);
  }, [kind, record]);
}

interface RecordName {
  id: number;
  name: string;
}
