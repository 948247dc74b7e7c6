/**
 * `npm run bench`: how fast the production web app is in a browser of phone size whose processor is
 * slowed four times. Only numbers of the same run can be compared, and only on a quiet machine.
 */
import { chromium, type Browser, type BrowserContextOptions } from '@playwright/test';

import { backEndAt, type BackEnd } from '../journeys/backend';
import { startBackend } from '../local-backend/server';
import { buildEmptyApp, emptyFolder } from './bench/emptyFolder';
import { drawn, openPhone, settled, type Phone } from './bench/phone';
import { chromiumPath, ensureChromium } from './chromium';
import { part } from './run';
import { buildWebApp, webFolder } from './webApp';

const median = (numbers: number[]) => numbers.sort((a, b) => a - b)[numbers.length >> 1] ?? NaN;
