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

/** Traces navigation; the navigation container registers itself here. */
export const routingInstrumentation = reactNavigationIntegration();

/** Wraps the root component and measures its first render. */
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
    // Otherwise iPhones log every request a second time, with its whole address.
    ...{ enableNetworkBreadcrumbs: false },
  });
}

/** `tag` is the report's transaction; `extras` are added to it. */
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

/** The user for later reports; null after a sign-out. */
export const identifyCrashUser = (user: CrashUser | null) =>
  setUser(user && { ...user, id: String(user.id) });
