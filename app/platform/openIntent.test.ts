/*
 * Gives `openIntent` a link that also names a package, a component and another action, and checks
 * that none of them reaches the system.
 */
import { startActivityAsync } from 'expo-intent-launcher';

import { openIntent } from './openIntent';

jest.mock('expo-intent-launcher', () => ({ startActivityAsync: jest.fn() }));

test('an intent from a web page can open an address, but no component of an app', async () => {
  await openIntent(
    'intent://pay/7?sum=5#Intent;scheme=wallet;package=com.wallet;component=com.vemora.app/.Inner;SEL;action=android.intent.action.DELETE;end'
  );
  // The address joins the scheme `wallet` and the part between `intent:` and `#Intent`.
  expect(startActivityAsync).toHaveBeenCalledWith('android.intent.action.VIEW', {
    data: 'wallet://pay/7?sum=5',
    category: 'android.intent.category.BROWSABLE',
    flags: 0x10000000,
  });
  await expect(openIntent('intent://pay#Intent;package=com.wallet;end')).rejects.toThrow();
});
