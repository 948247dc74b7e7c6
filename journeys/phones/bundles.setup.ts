import { expect, test } from '@playwright/test';

import { buildPhoneApp } from './bundle';

for (const os of ['ios', 'android'] as const) {
  test(`the app builds for ${os}`, async () => {
    test.setTimeout(600_000); // the first build is slow while other tests run
    expect(await buildPhoneApp(os)).toEqual({ ok: true });
  });
}
