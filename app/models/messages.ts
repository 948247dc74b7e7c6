/** Chat messages as a room shows them: received ones, and unsent ones. */
import { genRanHex } from '@/utils/numbers';

import type { SelectedVideo } from './forms';
import type { ChatMessage, MessageContent, MessageTag, Time } from './records';

/** What is sent into a room. Until it is stored, a photo or video is a file of this device. */
export type SentContent =
  | MessageContent
  | { type: 'video'; meta: { caption: string; url: SelectedVideo }; tags: MessageTag[] };

export interface PendingMessage {
  tempId: string;
  tempDate: Time; // of the device
  roomId: string;
  contents: [SentContent];
  isFailed?: boolean; // stays true during a retry
  isSending?: boolean;
}

/**
 * One that was composed here keeps its `tempId` when the server has it. Without an `_id` the server
 * doesn't have it yet.
 */
export type RoomMessage = Partial<Omit<ChatMessage, 'contents'>> &
  Partial<Omit<PendingMessage, 'contents'>> & { contents: [SentContent] };

/** Announcements are the room's own lines, whoever caused them. */
export const isAnnouncement = ({ type }: Pick<SentContent, 'type'>) =>
  type.startsWith('announcement');

/** A caption's texts and tags in their order. A tag stands in it as its id between two "<##>". */
export function cutCaption(content: SentContent): (string | MessageTag)[] {
  const caption = 'caption' in content.meta ? (content.meta.caption ?? '') : '';
  const tags: MessageTag[] = ('tags' in content && content.tags) || [];
  if (tags.length === 0) return [caption];
  // `split` leaves what the group matched between the other parts.
  return caption
    .split(/<##>(.+?)<##>/)
    .map((part, index) => (index % 2 === 1 && tags.find(({ id }) => id === part)) || part);
}

/** How a tag reads. A link shows the address that it opens: its caption might name another one. */
export const tagText = (tag: MessageTag) => (tag.type === 'link' ? tag.meta.url : tag.meta.caption);

/** A caption with its tags written out. */
export const readableCaption = (content: SentContent) =>
  cutCaption(content)
    .map((part) => (typeof part === 'string' ? part : tagText(part)))
    .join('');

/** Stands in a caption for a web address that can be tapped. */
export const makeLink = (url: string): MessageTag => ({
  id: genRanHex(12),
  type: 'link',
  meta: { caption: url, url },
});

export const writeMark = ({ id }: MessageTag) => `<##>${id}<##>`;
