import { environment } from '@/config/addresses';
import { remoteConfig } from '@/platform/remoteConfig';
import { firstScreenRendered } from '@/utils/firstScreenRendered';

import { submitSentry } from './crashReports';

/** Test builds have values of their own. */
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

/** Fetches the values for the next `refreshConfig`. Until then the current ones stay. */
export async function fetchConfig() {
  try {
    await remoteConfig.setDefaults({
      [remoteConfigKeys.brisella]: JSON.stringify({ show: 'false', url: '' }),
    });
  } catch (error) {
    submitSentry('@fetchConfig.@setDefaults', error);
    return;
  }
  // In the background: if it fails, the last values stay. Only an error before the request is
  // reported.
  firstScreenRendered
    .then(() => void remoteConfig.fetch().catch(() => undefined))
    .catch((error: unknown) => submitSentry('@fetchConfig.@fetch', error));
}

/** Fetches the values and activates them. */
export async function refreshConfig() {
  try {
    return await remoteConfig.fetchAndActivate();
  } catch (error) {
    submitSentry('@refreshConfig', error);
    return undefined;
  }
}

/** The active value; "" if there is none. */
export const getRemoteValue = remoteConfig.getText;
