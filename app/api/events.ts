/*
 * Renames the calls for events so that they stay distinct when imported.
 */
import { Eloquent } from '@/models/eloquent';

export const {
  getEventTabs: getEventsTab,
  getByCategory: getEventByCategory,
  getByStatus: getEventByStatus,
  getOne: getOneEvent,
  viewed: markEventViewed,
  toggleInterest: toggleEventInterest,
} = Eloquent.Event;
