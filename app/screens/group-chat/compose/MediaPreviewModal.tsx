import type { CloseOverlay } from '@/components/overlay/FocusOverlay';

import type { ComposeForm, SetComposeValue } from '../composeForm';

export interface MediaPreviewModalProps {
  isVisible: boolean;
  /** Also empties the form's media. */
  onClose: CloseOverlay;
  fields: ComposeForm;
  setValue: SetComposeValue;
  /** Sends what the form holds; the modal closes by itself. */
  onSubmit: () => void;
}

/** The picked photos and the video, with what is written to them. */
export function MediaPreviewModal(_props: MediaPreviewModalProps) {
  return null;
}
