import { getRecentVersion } from '@/api/users';
import { version } from '@/config/version';
import type { RecentVersion } from '@/models/records';

/** The texts of the update pop-up. It has default texts for empty ones. */
export interface UpdateOffer {
  updateNewVersion: number[];
  updateModalPicture: string;
  updateModalTitle: string;
  updateModalDescription: string[];
  updateModalUpdateButtonLabel: string;
}

export const noOffer: UpdateOffer = {
  updateNewVersion: [],
  updateModalPicture: '',
  updateModalTitle: '',
  updateModalDescription: [],
  updateModalUpdateButtonLabel: '',
};

const partsOf = (text: string) => text.split('.').map((part) => parseInt(part, 10));

export const fetchNecessaryUpdate = async () => necessaryUpdate((await getRecentVersion()).data);

/** The update that the user has to install: a required one, or a new major version. */
export function necessaryUpdate(latest: RecentVersion, installed = version) {
  const offered = partsOf(latest.version);
  const current = partsOf(installed);
  const changed = current.findIndex((part, index) => part !== offered[index]);
  // A missing part of the version is never newer.
  const isNewer = (offered[changed] ?? NaN) > (current[changed] ?? NaN);
  if (!isNewer || !(latest.isRequired || changed === 0)) return undefined;
  return {
    updateNewVersion: offered,
    updateModalPicture: latest.image ?? '',
    updateModalTitle: latest.title ?? '',
    updateModalDescription: latest.description ?? [],
    updateModalUpdateButtonLabel: latest.updateLabel ?? '',
  } satisfies UpdateOffer;
}
