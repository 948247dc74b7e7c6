import { openShareSheet } from '@/platform/systemShare';
import { generateBranchUrl, type ShareLinkParams } from '@/routing/shareLinks';
import { showFailure } from '@/services/failures';

import { useOneAtATime } from './useOneAtATime';

/** Shares a page through the system's own sheet. Its link is made with the press. */
export function useSystemShare(link: ShareLinkParams, message = '') {
  const { run, isRunning } = useOneAtATime();
  const onShare = () =>
    void run(async () => {
      const url = await generateBranchUrl(link);
      if (url)
        await openShareSheet(message, url).catch(() => {}); // closed without sharing
      else showFailure();
    });
  return { onShare, isPreparing: isRunning };
}
