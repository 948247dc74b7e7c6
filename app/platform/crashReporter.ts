import {
  captureException,
  init,
  reactNativeTracingIntegration,
  reactNavigationIntegration,
  setUser,
  withScope,
} from '@sentry/react-native';

import { apiUrl, environment, imagekitEndpoint, sentryUrl } from '@/config/addresses';
import { redact } from '@/utils/redact';

/** Traces changes of screen; the navigation container registers itself with it. */
export const routingInstrumentation = reactNavigationIntegration();

/** Goes around the root component, whose first drawing it measures. */
export { wrap as withCrashReports } from '@sentry/react-native';

export function startCrashReporter() {
  init({
    dsn: sentryUrl,
    environment,
    tracesSampleRate: environment === 'production' ? 0.5 : 1,
    integrations: [routingInstrumentation, reactNativeTracingIntegration()],
    tracePropagationTargets: ['localhost', apiUrl, imagekitEndpoint],
    beforeBreadcrumb: redact,
    beforeSend: redact,
    beforeSendTransaction: redact,
    // An iPhone would note every request a second time, with all that its address tells.
    ...{ enableNetworkBreadcrumbs: false },
  });
}

/** The tag names the transaction of this one report, `extras` add to it. */
export function reportError(tag: string, error: unknown, extras: Record<string, string> = {}) {
  withScope((scope) => {
    scope.setTransactionName(tag);
    scope.setExtras(extras);
    captureException(error);
  });
}

interface CrashUser {
  id: number;
  username: string;
  codepush_version: number;
}

/** Whose device later reports come from; null when nobody is signed in. */
export const identifyCrashUser = (user: CrashUser | null) =>
  setUser(user && { ...user, id: String(user.id) });
