/*
 * Sends events to Firebase and Facebook. Screen views, the user's id and the environment go to
 * Firebase alone.
 */
import {
  getAnalytics,
  logEvent,
  setUserId,
  setUserProperty,
} from '@react-native-firebase/analytics';
import { AppEventsLogger, Settings } from 'react-native-fbsdk-next';

export type EventParams = Record<string, string | number>;

/** To be called before the first event. */
export function startProductAnalytics(environment: string) {
  // Starts the Facebook SDK, which `AppEventsLogger` relies on.
  Settings.initializeSDK();
  // A user property, so it goes along with later events and needn't be among their parameters.
  void setUserProperty(getAnalytics(), 'environment', environment);
}

/** Sends an event to both product-analytics services. */
export function logProductEvent(name: string, params: EventParams) {
  logEvent(getAnalytics(), name, params);
  AppEventsLogger.logEvent(name, params);
}

export function logScreenView(name: string) {
  logEvent(getAnalytics(), 'screen_view', { screen_name: name, screen_class: name });
}

export function identifyAnalyticsUser(id: number) {
  // Firebase takes the id as text only.
  void setUserId(getAnalytics(), String(id));
}
