import { getAnalytics, logEvent } from '@react-native-firebase/analytics';
import { AppEventsLogger } from 'react-native-fbsdk-next';

export type EventParams = Record<string, string | number>;

/** Sends an event to both product-analytics services. */
export function logProductEvent(name: string, params: EventParams) {
  logEvent(getAnalytics(), name, params);
  AppEventsLogger.logEvent(name, params);
}
