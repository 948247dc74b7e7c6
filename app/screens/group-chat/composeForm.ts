import type { ChangeForm } from '@/hooks/useFormValues';
import type { SelectedVideo } from '@/models/forms';
import type { MessageTag } from '@/models/records';

/** The address of a photo on this device, or a video. */
export type Medium = string | SelectedVideo;

/** The form for a message. */
export interface ComposeForm {
  caption: string;
  tags: MessageTag[]; // chosen tags; some may have been deleted from the text
  media: Medium[]; // last chosen first
}

export type ChangeMessage = ChangeForm<ComposeForm>;

/** Lets the user choose files and adds them. Preparing them takes a moment. */
export type AddMedia = (pick: (onPicked: (picked: Medium[]) => void) => Promise<unknown>) => void;
