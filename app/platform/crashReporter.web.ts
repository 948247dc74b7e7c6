/*
 * Sends errors to the local back end instead of a crash service. Uncaught errors and rejected
 * promises go through the same reportError as those that callers report, so redact sees them all
 * before they are sent.
 */
import { redact } from '@/utils/redact';

import type * as onPhones from './crashReporter';
import { tellLocalBackEnd } from './tellLocalBackEnd';

export const routingInstrumentation: Pick<
  typeof onPhones.routingInstrumentation,
  'registerNavigationContainer'
> = { registerNavigationContainer: () => {} };

export const withCrashReports: typeof onPhones.withCrashReports = (Root) => Root;

/** Also reports uncaught errors, as the service does on phones. */
export const startCrashReporter: typeof onPhones.startCrashReporter = () => {
  // Other values are skipped: a promise rejected with a plain string leaves no report.
  const hear = (error: unknown) => error instanceof Error && reportError('uncaught', error);
  addEventListener('error', ({ error }) => hear(error));
  addEventListener('unhandledrejection', ({ reason }) => hear(reason));
};

/**
 * The extras are spread last, so one named "error" or "stack" would replace the value from the
 * error itself.
 */
export const reportError: typeof onPhones.reportError = (tag, error, extras) =>
  tellLocalBackEnd(
    'crash',
    tag,
    redact({ error: String(error), stack: stackOf(error), ...extras })
  );

const stackOf = (error: unknown) => (error instanceof Error ? error.stack : undefined);

export const identifyCrashUser: typeof onPhones.identifyCrashUser = () => {};
