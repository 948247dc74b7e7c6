/*
 * Reports to the local back end what phones send to the analytics services. Names with a `$` mark
 * calls that aren't events: the environment and the user.
 */
import type * as onPhones from './productAnalytics';
import { tellLocalBackEnd } from './tellLocalBackEnd';

export const startProductAnalytics: typeof onPhones.startProductAnalytics = (environment) =>
  tellLocalBackEnd('analytics', '$property', { environment });

export const logProductEvent: typeof onPhones.logProductEvent = (name, params) =>
  tellLocalBackEnd('analytics', name, params);

/**
 * Same event name and parameters as on phones, so both can be compared.
 */
export const logScreenView: typeof onPhones.logScreenView = (name) =>
  tellLocalBackEnd('analytics', 'screen_view', { screen_name: name, screen_class: name });

export const identifyAnalyticsUser: typeof onPhones.identifyAnalyticsUser = (id) =>
  tellLocalBackEnd('analytics', '$identify', { userId: String(id) });
