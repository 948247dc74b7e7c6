/** Events that people can join. */
import type { Event } from '../../app/models/records';
import { number, ok, text, type Ask, type Calls, type World } from '../call';
import type { StoredEvent, StoredUser } from '../stored';
import { search } from './input';
import { toggle } from './marks';
import { marksOn, showPage } from './views';

/**
 * `categories`, `place` and `plan` are left out of the reply. The count and the caller's own
 * interest come from the same marks, so they agree with each other.
 */
function show(
  world: World,
  me: StoredUser,
  { categories, place, plan, ...event }: StoredEvent
): Event {
  const interests = marksOn(world, 'interest', 'event', event.id);
  return {
    is_interested: interests.some((mark) => mark.user_id === me.id),
    interests_count: interests.length,
    ...event,
  };
}

/** Events have Singapore time, without a time zone. */
const millis = (time: string) => Date.parse(`${time}+08:00`);

/**
 * Worked out from the clock at each call. An event that starts at 09:00 is "Ongoing" from 01:00
 * UTC, and at its exact end time it is already "Completed". Without an end date it never
 * completes.
 */
function statusOf({ now }: World, { start_date, end_date }: StoredEvent) {
  const time = now().getTime();
  if (millis(start_date) > time) return 'Upcoming';
  return end_date === null || millis(end_date) > time ? 'Ongoing' : 'Completed';
}

/** The next event first, and past ones last. */
function listed(ask: Ask, test: (event: StoredEvent) => boolean) {
  // As a number, 1 for past events and 0 for others, so that subtracting puts past ones last.
  const isOver = (event: StoredEvent) => Number(statusOf(ask.world, event) === 'Completed');
  // The start time decides only when the first difference is 0, that is, between two past events
  // or two that aren't over. Past events are therefore also listed with the earliest start first.
  const found = ask.world.store.event
    .filter(test)
    .sort((a, b) => isOver(a) - isOver(b) || millis(a.start_date) - millis(b.start_date));
  return showPage(ask, found, show);
}

export const events: Calls = {
  'GET event/tabs': ({ world }) => world.store['event-tab'].all(),
  'GET event/by-category': (ask) => {
    const category = text(ask.query, 'category');
    return listed(ask, ({ categories }) => categories.includes(category));
  },
  'GET event/by-status': (ask) => {
    // Compared with the computed status, so an event moves from one list to the next as time
    // passes, without any change to its record. An unknown status gives an empty page.
    const status = text(ask.query, 'status');
    return listed(ask, (event) => statusOf(ask.world, event) === status);
  },
  'GET event': (ask) => {
    const matches = search(ask);
    return listed(ask, ({ name }) => matches(name));
  },
  'GET event/{id}': ({ id, me, world }) => show(world, me, world.store.event.need(id)),
  'GET event/viewed/{id}': ({ id, world }) => {
    world.store.event.change(id, { views: world.store.event.need(id).views + 1 });
    return ok;
  },
  'GET event/toggle-interest': (ask) => {
    const { id } = ask.world.store.event.need(number(ask.query, 'event_id'));
    toggle(ask, { what: 'interest', kind: 'event', record_id: id });
    return ok;
  },
};
