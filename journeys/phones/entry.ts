/** The app as phones start it, and a way to any of its pages and back. */
import '../../app/index';

import { ReactNativeClient } from '@sentry/react-native';

import { goBack, navigationRef, pushAnyway } from '../../app/routing/navigate';

const openPage = (...page: Parameters<typeof pushAnyway>) => {
  pushAnyway(...page);
  return navigationRef.isReady();
};

// Instead of the service, the journey hears of it.
ReactNativeClient.prototype.captureException = (error, _hint, scope) => {
  Reflect.get(globalThis, 'hearReport')(scope?.getScopeData().transactionName, error);
  return '';
};

Object.assign(globalThis, { openPage, closePage: goBack });
