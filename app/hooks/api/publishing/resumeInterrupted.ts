import { unlessBusy } from '@/platform/windowLock';
import { resumeDrafts, type DraftForms, type DraftKind } from '@/services/drafts';
import { getOwnId } from '@/store/ownId';
import { firstScreenRendered } from '@/utils/firstScreenRendered';
import { waitUntilOnline } from '@/utils/waitUntilOnline';

/**
 * Resumes forms that were being published when the app was closed, unless another window is
 * publishing them.
 */
export async function resumeInterrupted<Kind extends DraftKind>(
  work: string,
  kinds: readonly Kind[],
  goOn: <One extends Kind>(kind: One, form: DraftForms[One]) => void
) {
  const userId = getOwnId();
  await firstScreenRendered;
  await waitUntilOnline();
  if (getOwnId() === userId) await unlessBusy(work, () => resumeDrafts(kinds, goOn));
}
