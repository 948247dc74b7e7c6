/**
 * Tags in a comment's text: "@Ana#1 " is a person, "+Soto Ayam#5 " a recipe, "#Baking" a challenge.
 * A tag that is being typed has no id yet, so it is matched less strictly.
 */
import type { TagKind, TagSuggestion } from '@/hooks/api/tagging';
import { findTyped, LETTERS, NAME, namedTag, type TypedText } from '@/utils/typedTags';

export type CommentPiece =
  | { kind: 'text' | 'challenge'; text: string }
  | { kind: 'recipe' | 'user'; text: string; id: number };

const TAG_TEXT_PATTERNS = {
  NAMED: new RegExp(String.raw`(@[${NAME}]+#\d+|\+[${NAME}&]+#\d+)`),
  CHALLENGE: /\B(#[0-9a-zA-Z]+\b)(?!;)/,
};

/** Cuts a comment into its tags and the texts between them. The sign "§" is never shown. */
export function cutAtTags(comment: string): CommentPiece[] {
  // `split` leaves what a group matched between the other parts.
  const parts = comment.replaceAll('§', '').split(TAG_TEXT_PATTERNS.NAMED);
  const pieces = parts.flatMap((part, index): CommentPiece[] => {
    if (index % 2 === 1) {
      const [text = '', id] = part.slice(1).split('#');
      return [{ kind: part.startsWith('@') ? 'user' : 'recipe', text, id: Number(id) }];
    }
    return part
      .split(TAG_TEXT_PATTERNS.CHALLENGE)
      .map((text, position) => ({ kind: position % 2 === 1 ? 'challenge' : 'text', text }));
  });
  return pieces.filter(({ text }) => text);
}

export interface TypedTag extends TypedText {
  kind: TagKind;
}

const tagInputs: { kind: TagKind; pattern: RegExp; mostWords: number }[] = [
  { kind: 'recipe', pattern: namedTag(String.raw`\+`), mostWords: 2 },
  { kind: 'user', pattern: namedTag('@'), mostWords: 2 },
  { kind: 'challenge', pattern: new RegExp(`#([${LETTERS}]+)`), mostWords: 1 },
];

/** The tag that is being typed at the end of a text. */
export function findTypedTag(text: string): TypedTag | null {
  for (const { kind, pattern, mostWords } of tagInputs) {
    const typed = findTyped(text, pattern, mostWords);
    if (typed) return { kind, ...typed };
  }
  return null;
}

/** How a tag is written. The blank behind a name begins the next word. */
export function writeTag(suggestion: TagSuggestion) {
  if ('recipename' in suggestion) return `+${suggestion.recipename}#${suggestion.id} `;
  if ('hashtag' in suggestion) return suggestion.hashtag;
  return `@${suggestion.name}#${suggestion.id} `;
}

/** Replaces the typed tag with a written one. */
export const insertTag = (text: string, { start, end }: TypedTag, written: string) =>
  text.slice(0, start) + written + text.slice(end);
