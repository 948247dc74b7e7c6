/*
 * Turns calls on the analytics client into reports to the local back end. `timeEvent` reports
 * nothing by itself: it notes a start, which the next `track` of the same event uses up.
 */
import type { startMixpanel as onPhones } from './mixpanel';
import { tellLocalBackEnd } from './tellLocalBackEnd';

export const startMixpanel: typeof onPhones = () => {
  const startTimes = new Map<string, number>();
  return {
    track(event, properties) {
      const start = startTimes.get(event);
      // A start counts once: a second `track` without a new `timeEvent` carries no duration.
      startTimes.delete(event);
      // In seconds: an event started 2500 ms ago gets 2.5.
      const duration = start === undefined ? {} : { $duration: (Date.now() - start) / 1000 };
      tellLocalBackEnd('mixpanel', event, { ...properties, ...duration });
    },
    timeEvent: (event) => void startTimes.set(event, Date.now()),
    identify: (userId) => tellLocalBackEnd('mixpanel', '$identify', { userId }),
    getPeople: () => ({
      set: (property: string | Record<string, unknown>, value?: unknown) =>
        tellLocalBackEnd(
          'mixpanel',
          '$set',
          typeof property === 'string' ? { [property]: value } : property
        ),
    }),
    reset() {
      startTimes.clear();
      tellLocalBackEnd('mixpanel', '$reset');
    },
  };
};
