import { mixpanelKey } from '@/config/addresses';
import { codePushVersion } from '@/config/version';
import type { OwnUser } from '@/models/records';
import { identifyCrashUser } from '@/platform/crashReporter';
import { startMixpanel } from '@/platform/mixpanel';
import {
  type EventParams,
  identifyAnalyticsUser,
  logProductEvent,
} from '@/platform/productAnalytics';

/** Sends an event to the product-analytics services; the app never learns whether it arrived. */
export function logAnalytics(name: string, params: EventParams = {}) {
  try {
    logProductEvent(name, params);
  } catch {
    // No press or screen may fail for its statistics.
  }
}

export const mixpanel = startMixpanel(mixpanelKey);

/** Tells all these services whose events and crashes come from here. */
export function identifyUser({ id, email, mobile, name, user_name, avatar }: OwnUser) {
  identifyCrashUser({ id, username: user_name, codepush_version: codePushVersion });
  identifyAnalyticsUser(id);
  mixpanel.identify(String(id));
  mixpanel.getPeople().set({ $email: email, $phone: mobile, $name: name, $avatar: avatar });
}
