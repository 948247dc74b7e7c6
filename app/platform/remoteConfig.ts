import {
  fetchAndActivate,
  fetchConfig,
  getRemoteConfig,
  getString,
} from '@react-native-firebase/remote-config';

type Values = Record<string, string>;

/** Values that are switched from outside. What is fetched counts only once it is activated. */
export const remoteConfig = {
  async setDefaults(values: Values) {
    const config = getRemoteConfig();
    config.defaultConfig = values;
    config.settings = { ...config.settings, minimumFetchIntervalMillis: 0 };
  },
  fetch: () => fetchConfig(getRemoteConfig()),
  /** Tells whether anything is new. */
  fetchAndActivate: () => fetchAndActivate(getRemoteConfig()),
  /** "" when the key has no value. */
  getText: (key: string) => getString(getRemoteConfig(), key),
};
