import { useState } from 'react';

import { useForegroundEffect } from '@/hooks/useForegroundEffect';
import type { ChatRoomDetail } from '@/models/records';

import type { Unseen } from './MessageList';

/** The messages that were unread when the room was focused. They stay marked until it is left. */
export function useUnseen(room: ChatRoomDetail | undefined, isFocused: boolean) {
  const haveReadUntil = room?.member.haveReadUntil;
  const isThere = isFocused && room !== undefined;
  const [unseen, setUnseen] = useState<Unseen>();
  if (!isFocused && unseen) setUnseen(undefined);
  if (isThere) {
    if (!unseen) setUnseen({ since: haveReadUntil, until: undefined });
    else if (!unseen.until && haveReadUntil && haveReadUntil !== unseen.since) {
      setUnseen({ ...unseen, until: haveReadUntil });
    }
  }
  // Returning from another app counts as a new visit.
  useForegroundEffect(() => {
    if (isThere) setUnseen(undefined);
  });
  return unseen;
}
