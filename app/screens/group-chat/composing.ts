import { makeLink, writeMark, type SentContent } from '@/models/messages';
import type { MessageTag } from '@/models/records';
import { genRanHex } from '@/utils/numbers';
import { findTyped, namedTag } from '@/utils/typedTags';

import type { ComposeForm } from './composeForm';

const tagRegex = namedTag('@');

/**
 * The recipe tag that is being typed at the end of a text: the search text, and how it is written.
 */
export function findTypedRecipe(text: string) {
  const typed = findTyped(text, tagRegex);
  return typed && { query: typed.query, written: text.slice(typed.start, typed.end) };
}

/** A recipe tag as it is typed. */
const writeRecipe = (name: string, id: string) => `@${name}#${id}`;

/** The index of a typed tag. An earlier tag may begin with the same letters. */
function findWritten(caption: string, tags: MessageTag[], written: string) {
  const named = tags.flatMap(({ type, meta }) =>
    type === 'recipe' ? [writeRecipe(meta.caption, meta.id)] : []
  );
  const isNamed = (at: number) =>
    named.some((name) => name !== written && caption.startsWith(name, at));
  let at = caption.indexOf(written);
  while (at < caption.lastIndexOf(written) && isNamed(at)) at = caption.indexOf(written, at + 1);
  return at;
}

/** Replaces the typed tag by the chosen recipe. */
export function nameRecipe(
  { caption, tags }: Pick<ComposeForm, 'caption' | 'tags'>,
  written: string,
  recipe: { id: number; recipename: string }
) {
  const id = String(recipe.id);
  const tag: MessageTag = {
    id: genRanHex(12),
    type: 'recipe',
    meta: { id, caption: recipe.recipename },
  };
  const at = findWritten(caption, tags, written);
  const after = caption.slice(at + written.length);
  return {
    caption: `${caption.slice(0, at)}${writeRecipe(recipe.recipename, id)} ${after}`,
    tags: [...tags, tag],
  };
}

/** Turns the form into messages. The first photo or video carries the text. */
export function composeContents({ caption, tags: named, media }: ComposeForm): SentContent[] {
  let marked = caption;
  const tags: MessageTag[] = [];
  const mark = (written: string, tag: MessageTag) => {
    let at = marked.indexOf(written);
    // With more digits it is the id of another recipe.
    while (at >= 0 && /\d/.test(marked.charAt(at + written.length))) {
      at = marked.indexOf(written, at + 1);
    }
    if (at < 0) return;
    marked = marked.slice(0, at) + writeMark(tag) + marked.slice(at + written.length);
    tags.push(tag);
  };
  for (const tag of named) {
    if (tag.type === 'recipe') mark(writeRecipe(tag.meta.caption, tag.meta.id), tag);
  }
  for (const word of caption.split(/\s/)) {
    if (/^https?:\//.test(word)) mark(word, makeLink(word));
  }
  const written = { caption: marked.trim(), tags };
  if (media.length === 0) return [{ type: 'text', meta: { caption: written.caption }, tags }];
  return media.map((medium, index): SentContent => {
    const { caption: text, tags: own } = index === 0 ? written : { caption: '', tags: [] };
    return typeof medium === 'string'
      ? { type: 'image', meta: { caption: text, url: medium }, tags: own }
      : { type: 'video', meta: { caption: text, url: medium }, tags: own };
  });
}
