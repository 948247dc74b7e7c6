/** The app as phones start it, and a way to open any of its pages. */
import '../../app/index';

import { navigationRef, pushAnyway } from '../../app/routing/navigate';

const openPage = (...page: Parameters<typeof pushAnyway>) => {
  pushAnyway(...page);
  return navigationRef.isReady();
};

Object.assign(globalThis, { openPage });
