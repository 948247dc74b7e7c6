import {
  fetchAndActivate,
  fetchConfig,
  getRemoteConfig,
  getString,
} from '@react-native-firebase/remote-config';

type Values = Record<string, string>;

/** Remote configuration. Fetched values count once they are activated. */
export const remoteConfig = {
  async setDefaults(values: Values) {
    const config = getRemoteConfig();
    config.defaultConfig = values;
    config.settings = { ...config.settings, minimumFetchIntervalMillis: 0 };
  },
  fetch: () => fetchConfig(getRemoteConfig()),
  /** Resolves to whether anything has changed. */
  fetchAndActivate: () => fetchAndActivate(getRemoteConfig()),
  /** "" if the key has no value. */
  getText: (key: string) => getString(getRemoteConfig(), key),
};
