/*
 * Serves remote configuration from the local back end, with the activated values in local storage
 * and the defaults in memory.
 */
import axios from 'axios';

import { apiUrl } from '@/config/addresses';

import type { remoteConfig as onPhones } from './remoteConfig';

const KEY = 'remoteConfig'; // the activated values outlive a restart
const read = () =>
  JSON.parse(window.localStorage.getItem(KEY) ?? '{}') as Partial<Record<string, string>>;

const fetchValues = () => axios.get<unknown>(`${apiUrl}/_local/remote-config`);

let defaults: Record<string, string> = {};

export const remoteConfig: typeof onPhones = {
  async setDefaults(values) {
    defaults = values;
  },
  async fetch() {
    await fetchValues();
  },
  async fetchAndActivate() {
    const fetched = JSON.stringify((await fetchValues()).data);
    // Compares JSON text. Before the first activation the stored value is null, so even an empty
    // "{}" counts as new.
    const isNew = fetched !== window.localStorage.getItem(KEY);
    window.localStorage.setItem(KEY, fetched);
    return isNew;
  },
  // An activated empty string still wins over the default, because `??` skips only null and
  // undefined.
  getText: (key) => read()[key] ?? defaults[key] ?? '',
};
