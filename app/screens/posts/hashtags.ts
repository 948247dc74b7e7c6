import { hashtagRegexPattern } from '@/config/constants';

interface Hashtag {
  text: string; // with its "#"
  start: number;
  end: number;
}

/** Where one writes on in a text. */
export interface Cursor {
  position: number;
  isForced?: boolean; // the field has to follow
}

/** The hashtag that ends right at the cursor: the one that is being typed. */
export function hashtagAt(text: string, cursor: number): Hashtag | null {
  for (const { 0: hashtag, index } of text.matchAll(hashtagRegexPattern)) {
    const end = index + hashtag.length;
    if (end === cursor) return { text: hashtag, start: index, end };
  }
  return null;
}

/** Replaces the typed hashtag with a challenge's. */
export const completeHashtag = (text: string, { start, end }: Hashtag, hashtag: string) =>
  `${text.slice(0, start)}${hashtag} ${text.slice(end)}`;

/** The position of the cursor after a change, found by comparing both texts. */
export function cursorAfter(before: string, after: string) {
  let start = 0;
  while (start < before.length && before[start] === after[start]) start += 1;
  return start + Math.max(0, after.length - before.length);
}
