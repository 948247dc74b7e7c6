import { apiUrl } from '@/config/addresses';

import type { remoteConfig as onPhones } from './remoteConfig';

const KEY = 'remoteConfig'; // the activated values outlive a restart
const read = (): Record<string, string> =>
  JSON.parse(window.localStorage.getItem(KEY) ?? '{}') as Record<string, string>;

async function fetchValues() {
  const reply = await fetch(`${apiUrl}/_local/remote-config`);
  if (!reply.ok) throw new Error(`Remote configuration: status ${reply.status}`);
  return reply.text();
}

let defaults: Record<string, string> = {};

export const remoteConfig: typeof onPhones = {
  async setDefaults(values) {
    defaults = values;
  },
  async fetch() {
    await fetchValues();
  },
  async fetchAndActivate() {
    const fetched = await fetchValues();
    const isNew = fetched !== window.localStorage.getItem(KEY);
    window.localStorage.setItem(KEY, fetched);
    return isNew;
  },
  getText: (key) => read()[key] ?? defaults[key] ?? '',
};
