/** Events from the server, their views, and who wants to come. */
import { useQuery } from '@tanstack/react-query';
import { useRef } from 'react';

import {
  getEventByCategory,
  getEventByStatus,
  getEventsTab,
  getOneEvent,
  markEventViewed,
  toggleEventInterest,
} from '@/api/events';
import type { Event, EventTab } from '@/models/records';

import { entriesOf } from './cache/entriesOf';
import { isMissing } from './cache/isMissing';
import { type Mark, setMark } from './cache/marks';
import { optimisticUpdate } from './cache/optimisticUpdates';
import { pageOf, usePagedList, wholeList } from './cache/pagedList';
import { findRecord, patchRecord, withFields } from './cache/patchCache';
import { queryKeys } from './cache/queryKeys';
import { useStaleTime } from './cache/staleTime';

export const useEventsTab = () =>
  wholeList(
    useQuery({
      queryKey: [queryKeys.eventsTab],
      queryFn: async () => entriesOf(await getEventsTab()).filter(({ name }) => name),
    })
  );

export const useEventsList = ({ id, type, name }: EventTab) =>
  usePagedList<Event>({
    queryKey: [queryKeys.eventsList, id],
    fetchPage: async (page) =>
      pageOf(
        type === 'category'
          ? await getEventByCategory({ category: name, page })
          : await getEventByStatus({ status: name, page })
      ),
  });

/** One event. Opening it counts as one view, however often it is refetched. */
export function useEvent(id: number) {
  const viewed = useRef<number>(undefined);
  const query = useQuery({
    queryKey: [queryKeys.event, id],
    queryFn: async () => {
      const { data: event } = await getOneEvent(id);
      if (viewed.current !== id) countView(event);
      viewed.current = id;
      return event;
    },
    initialData: () => findRecord('event', id),
    initialDataUpdatedAt: 0, // stale at once, so the event is still fetched
    staleTime: useStaleTime(),
  });
  return { data: query.data, isMissing: isMissing(query) };
}

/** Optimistic, on the cards too. A failure isn't shown. */
function countView({ id, views }: Event) {
  const show = (count: number) =>
    patchRecord('event', id, (event) => withFields(event, { views: count }));
  optimisticUpdate({
    apply: () => show((views || 0) + 1),
    rollBack: () => show(views || 0),
    send: () => markEventViewed(id),
  }).catch(() => {});
}

const interest: Mark<'event'> = {
  kind: 'event',
  field: 'is_interested',
  count: 'interests_count',
  toggle: (id) => toggleEventInterest({ event_id: id }),
  read: getOneEvent,
};

/**
 * Never turns the interest off again, on whatever phone it was given. Rolls back silently when the
 * server refuses.
 */
export const showInterest = (id: number) => setMark(interest, id, true).catch(() => {});
