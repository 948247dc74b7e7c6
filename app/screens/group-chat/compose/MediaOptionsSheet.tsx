import type { CloseOverlay } from '@/components/overlay/FocusOverlay';

import type { Medium } from '../composeForm';

export interface MediaOptionsSheetProps {
  isVisible: boolean;
  onClose: CloseOverlay;
  roomId: string;
  /** Takes what was picked; the media preview opens with it. */
  setMedia: (picked: Medium[]) => void;
}

/** What else can be sent than words. */
export function MediaOptionsSheet(_props: MediaOptionsSheetProps) {
  return null;
}
