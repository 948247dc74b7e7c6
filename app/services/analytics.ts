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

/** Sends an event to the product-analytics services, without waiting for an answer. */
export function logAnalytics(name: string, params: EventParams = {}) {
  try {
    logProductEvent(name, params);
  } catch {
    // An error in analytics must not break a press or a screen.
  }
}

export const mixpanel = startMixpanel(mixpanelKey);

/** Tells these services who the user is. */
export function identifyUser({ id, email, mobile, name, user_name, avatar }: OwnUser) {
  identifyCrashUser({ id, username: user_name, codepush_version: codePushVersion });
  identifyAnalyticsUser(id);
  mixpanel.identify(String(id));
  mixpanel.getPeople().set({ $email: email, $phone: mobile, $name: name, $avatar: avatar });
}
