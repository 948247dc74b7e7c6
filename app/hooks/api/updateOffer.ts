import { getRecentVersion } from '@/api/users';
import { version } from '@/config/version';
import type { RecentVersion } from '@/models/records';

/** What the update pop-up says; it has words of its own for what is empty. */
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

/** The update that the user can't do without: one that is required, or the next generation. */
export function necessaryUpdate(latest: RecentVersion, installed = version) {
  const offered = partsOf(latest.version);
  const current = partsOf(installed);
  const changed = current.findIndex((part, index) => part !== offered[index]);
  const isNewer = (offered[changed] ?? NaN) > (current[changed] ?? NaN); // never by a missing part
  if (!isNewer || !(latest.isRequired || changed === 0)) return undefined;
  return {
    updateNewVersion: offered,
    updateModalPicture: latest.image ?? '',
    updateModalTitle: latest.title ?? '',
    updateModalDescription: latest.description ?? [],
    updateModalUpdateButtonLabel: latest.updateLabel ?? '',
  } satisfies UpdateOffer;
}
