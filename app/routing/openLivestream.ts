import type { Livestream } from '@/models/records';
import { getOwnId } from '@/store/ownId';
import { isAhead } from '@/utils/livestreamStart';

import { go, push } from './navigate';

/** Leads to what a stream is at the moment: its replay, one's own preparations, or the show. */
export function openLivestream(stream: Livestream, isPlanned = isAhead(stream.start_date)) {
  const { id, user_id, recorded_file } = stream;
  if (recorded_file) push('Livestream Replay', { id });
  else if (user_id !== getOwnId()) {
    go('Livestream Audience', { id });
  } else if (isPlanned) push('Livestream Form Preview', { livestreamId: id });
  else go('Livestream Host', stream);
}
