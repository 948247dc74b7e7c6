/*
 * Drives `loadCode` through two failures and a success on fake timers, and then through a failure
 * that it must pass on.
 */
import { onlineManager } from '@tanstack/react-query';

import { loadCode } from './loadCode';

test('waits for the connection and for missing files, but not after an error of the code itself', async () => {
  jest.useFakeTimers();
  const fails = (message: string) => () => Promise.reject(new Error(message));
  const load = jest
    .fn(async () => 'code')
    .mockImplementationOnce(fails('Failed to fetch'))
    .mockImplementationOnce(fails('Requiring unknown module "7".'));
  onlineManager.setOnline(false);
  const loaded = loadCode(load);
  await jest.runAllTimersAsync();
  // Offline, the failure leads past the pause to `waitUntilOnline`, so running all timers brings
  // no second call.
  expect(load).toHaveBeenCalledTimes(1);
  onlineManager.setOnline(true);
  await jest.runAllTimersAsync();
  expect(await loaded).toBe('code');

  const fault = 'Cannot read properties of undefined';
  await expect(loadCode(fails(fault))).rejects.toThrow(fault);
});
