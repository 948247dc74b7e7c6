import { environment } from '@/config/addresses';
import { remoteConfig } from '@/platform/remoteConfig';
import { firstScreenRendered } from '@/utils/firstScreenRendered';

import { submitSentry } from './crashReports';

/** Test builds have switches of their own. */
const perBuild = (key: string) => (environment === 'production' ? key : `${key}_dev`);

export const remoteConfigKeys = {
  brisella: perBuild('brisella'),
  vitanu: 'vitanu',
  dynamicChallenge: perBuild('dynamic_challenge'),
  popup: perBuild('popup'),
  popup2: perBuild('popup_2'),
  indoPopup: perBuild('indo_popup'),
  homeShower: perBuild('home_shower'),
};

/** Readies the values for the next `refreshConfig`; what readers see stays as it is. */
export async function fetchConfig() {
  try {
    await remoteConfig.setDefaults({
      [remoteConfigKeys.brisella]: JSON.stringify({ show: 'false', url: '' }),
    });
  } catch (error) {
    submitSentry('@fetchConfig.@setDefaults', error);
    return;
  }
  // Not waited for: without an answer the values of an earlier start stay. Only a fetch that can't
  // even begin is a fault.
  firstScreenRendered
    .then(() => void remoteConfig.fetch().catch(() => undefined))
    .catch((error: unknown) => submitSentry('@fetchConfig.@fetch', error));
}

/** Fetches the values and puts them in force. */
export async function refreshConfig() {
  try {
    return await remoteConfig.fetchAndActivate();
  } catch (error) {
    submitSentry('@refreshConfig', error);
    return undefined;
  }
}

/** The value in force as text, "" when there is none. */
export const getRemoteValue = remoteConfig.getText;
