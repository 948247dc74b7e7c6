/*
 * Follows one value through its stages: fetching alone leaves it empty, activating fills it, and a
 * server error makes the refresh return undefined while the active value stays.
 */
import { fetchConfig, getRemoteValue, refreshConfig, remoteConfigKeys } from './remoteConfig';
import { levers } from '@/testing/backEnd';

test('fetched values apply once they are activated, and survive a failed refresh', async () => {
  const read = () => getRemoteValue(remoteConfigKeys.homeShower);
  await fetchConfig();
  expect(read()).toBe('');

  expect(await refreshConfig()).toBe(true);
  const value = read();
  expect(JSON.parse(value)).toHaveProperty('en.is_visible');

  await levers.post('faults', { path: '_local/remote-config', status: 500 });
  expect(await refreshConfig()).toBeUndefined();
  expect(read()).toBe(value);
});
