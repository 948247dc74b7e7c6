/** The app as phones start it, and a way to any of its pages and back. */
import '../../app/index';

import { goBack, navigationRef, pushAnyway } from '../../app/routing/navigate';

const openPage = (...page: Parameters<typeof pushAnyway>) => {
  pushAnyway(...page);
  return navigationRef.isReady();
};

Object.assign(globalThis, { openPage, closePage: goBack });
