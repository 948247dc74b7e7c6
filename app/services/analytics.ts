import { mixpanelKey } from '@/config/addresses';
import { startMixpanel } from '@/platform/mixpanel';
import { type EventParams, logProductEvent } from '@/platform/productAnalytics';

/** Sends an event to the product-analytics services; the app never learns whether it arrived. */
export function logAnalytics(name: string, params: EventParams = {}) {
  try {
    logProductEvent(name, params);
  } catch {
    // No press or screen may fail for its statistics.
  }
}

export const mixpanel = startMixpanel(mixpanelKey);
