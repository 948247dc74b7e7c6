/** The entry file of the app for these tests. It adds functions that open and close any page. */
import '../../app/index';

import { ReactNativeClient } from '@sentry/react-native';

import { goBack, navigationRef, pushAnyway } from '../../app/routing/navigate';

const openPage = (...page: Parameters<typeof pushAnyway>) => {
  pushAnyway(...page);
  return navigationRef.isReady();
};

// Reports go to the journey instead of the service.
ReactNativeClient.prototype.captureException = (error, _hint, scope) => {
  Reflect.get(globalThis, 'hearReport')(scope?.getScopeData().transactionName, error);
  return '';
};

Object.assign(globalThis, { openPage, closePage: goBack });
