/*
 * Calls the services that talk to outside hosts, one after another, and prints their results along
 * with what the local test server recorded. It asserts nothing, so it fails only when a call
 * throws or rejects.
 */
import { fetchConfig, getRemoteValue, refreshConfig, remoteConfigKeys } from '@/config/remoteConfig';
import { getGeoapifyCountry, getGeoJSCountry } from '@/utils/country';
import { copyText } from '@/platform/clipboard';
import { logAnalytics, mixpanel } from './analytics';
import { submitSentry } from './crashReports';
import { generateBranchUrl, getDeeplinkParamsRecipe } from './shareLinks';

test('all', async () => {
  console.log(typeof fetch, process.env.EXPO_PUBLIC_LOCAL_ORIGIN);
  console.log(await getGeoJSCountry(), await getGeoapifyCountry());
  await fetchConfig();
  // Arguments are evaluated from left to right, so this prints the value before and after two
  // refreshes.
  console.log(getRemoteValue(remoteConfigKeys.homeShower), await refreshConfig(), await refreshConfig(), getRemoteValue(remoteConfigKeys.homeShower));
  const p = getDeeplinkParamsRecipe({ id: 42, recipename: 'Soto', description: 'd', url_slug: 'soto' }, '');
  console.log(await generateBranchUrl(p), await generateBranchUrl({ ...p, linkProperties: { alias: 'aa' } }), await generateBranchUrl({ ...p, linkProperties: { alias: 'aa' } }));
  mixpanel.timeEvent('a');
  logAnalytics('vm_x', { id: 1 });
  mixpanel.track('a', { id: 2 });
  mixpanel.getPeople().set('$name', 'Ana');
  submitSentry('@a.@b', new Error('token=abc'));
  await copyText('x').catch((e) => console.log(String(e)));
  // Analytics and crash reports are sent without being awaited, so they get 300 ms to arrive
  // before the record is read.
  await new Promise((r) => setTimeout(r, 300));
  const did = await (await fetch(`${process.env.EXPO_PUBLIC_LOCAL_ORIGIN}/_test/did`)).json();
  console.log(JSON.stringify(did, null, 1));
});
