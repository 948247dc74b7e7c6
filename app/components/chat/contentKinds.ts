import { fill, type TextKey } from '@/i18n';
import { readableCaption, type SentContent } from '@/models/messages';
import type { IconGlyph } from '@/theme/iconSets';

type Kind = SentContent['type'];

/** The text and icon of each kind of message, for previews of one line. */
export const contentKinds: { [K in Kind]?: { text: TextKey; icon: IconGlyph } } = {
  image: { text: 'home:SHARE_PHOTO', icon: { set: 'material', name: 'photo-camera' } },
  video: { text: 'home:SHARE_VIDEO', icon: { set: 'material', name: 'videocam' } },
  recipe: { text: 'home:SHARE_RECIPE', icon: { set: 'material', name: 'restaurant' } },
  cookingStory: { text: 'home:SHARE_STORY', icon: { set: 'material', name: 'auto-stories' } },
  event: { text: 'home:SHARE_EVENT', icon: { set: 'material', name: 'event' } },
  challenge: { text: 'home:SHARE_CHALLENGE', icon: { set: 'material', name: 'emoji-events' } },
  liveStream: { text: 'home:SHARE_LIVESTREAM', icon: { set: 'material', name: 'videocam' } },
};

/** Whether the sender's own words stand for the message. */
export const isWritten = (content: SentContent) =>
  content.type === 'text' ||
  ((content.type === 'image' || content.type === 'video') && readableCaption(content) !== '');

/** A message in one line: what was written, or what was shared by whom. */
export function summarizeContent(
  content: SentContent,
  sender: string,
  t: (key: TextKey) => string
): string {
  const caption = readableCaption(content);
  const text = contentKinds[content.type]?.text;
  if (isWritten(content) || !text) return caption;
  return fill(t(text), {
    sender,
    recipe: caption,
    story: caption,
    event: caption,
    challenge: caption,
    livestream: caption,
  });
}
