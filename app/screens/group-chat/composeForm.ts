import type { ChangeForm } from '@/hooks/useFormValues';
import type { SelectedVideo } from '@/models/forms';
import type { MessageTag } from '@/models/records';

/** The address of a photo on this device, or a video. */
export type Medium = string | SelectedVideo;

/** What is being written in a room. */
export interface ComposeForm {
  caption: string;
  tags: MessageTag[]; // chosen for the caption; some may have been deleted there
  media: Medium[]; // the last picked first
}

export type ChangeMessage = ChangeForm<ComposeForm>;

/** Has media chosen, which takes a moment, and adds them to the message. */
export type AddMedia = (pick: (onPicked: (picked: Medium[]) => void) => Promise<unknown>) => void;
