import { withoutSecrets } from '@/utils/withoutSecrets';

import type * as onPhones from './crashReporter';
import { tellLocalBackEnd } from './tellLocalBackEnd';

export const routingInstrumentation: Pick<
  typeof onPhones.routingInstrumentation,
  'registerNavigationContainer'
> = { registerNavigationContainer: () => {} };

export const withCrashReports: typeof onPhones.withCrashReports = (Root) => Root;

export const startCrashReporter: typeof onPhones.startCrashReporter = () => {};

export const reportError: typeof onPhones.reportError = (tag, error, extras) =>
  tellLocalBackEnd(
    'crash',
    tag,
    withoutSecrets({ error: String(error), stack: stackOf(error), ...extras })
  );

const stackOf = (error: unknown) => (error instanceof Error ? error.stack : undefined);

export const identifyCrashUser: typeof onPhones.identifyCrashUser = () => {};
