import { openShareSheet } from '@/platform/systemShare';
import { generateBranchUrl, type ShareLinkParams } from '@/routing/shareLinks';
import { showFailure } from '@/services/failures';

import { useOneAtATime } from './useOneAtATime';

/**
 * Opens the system's share sheet. The link is created on the press, because most pages are never
 * shared.
 */
export function useSystemShare(link: ShareLinkParams, message = '') {
  const { run, isRunning } = useOneAtATime();
  const onShare = () =>
    void run(async () => {
      const url = await generateBranchUrl(link);
      if (url)
        await openShareSheet(message, url).catch(() => {}); // cancelled
      else showFailure();
    });
  return { onShare, isPreparing: isRunning };
}
