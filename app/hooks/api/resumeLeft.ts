import { unlessBusy } from '@/platform/windowLock';
import { resumeDrafts, type DraftForms, type DraftKind } from '@/services/drafts';
import { getOwnId } from '@/store/ownId';
import { firstScreenRendered } from '@/utils/firstScreenRendered';

import { waitUntilOnline } from './waitUntilOnline';

/**
 * Goes on with forms that were on their way to the server when the app ended, unless another window is
 * busy with such: see `whileBusy`.
 */
export async function resumeLeft<Kind extends DraftKind>(
  work: string,
  kinds: readonly Kind[],
  goOn: <One extends Kind>(kind: One, form: DraftForms[One]) => void
) {
  const userId = getOwnId();
  await firstScreenRendered;
  await waitUntilOnline();
  if (getOwnId() === userId) await unlessBusy(work, () => resumeDrafts(kinds, goOn));
}
