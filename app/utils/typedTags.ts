/** What may stand in the name of a tag, for use in patterns. */
export const LETTERS = String.raw`A-Za-zàâäèéêëîïôœùûüÿçÀÂÄÈÉÊËÎÏÔŒÙÛÜŸÇ._\s`;
export const NAME = `0-9${LETTERS}`;

/** A tag: its sign, its name and, once it is chosen, its id. */
export const namedTag = (sign: string) => new RegExp(String.raw`${sign}([${NAME}]+)(?:#(\d+))?`);

/** A tag that is being typed. It has no id yet, so it is matched less strictly. */
export interface TypedText {
  query: string; // what to look for
  start: number; // its index in the text
  end: number;
}

/** What is being typed at the end of a text; a name may reach over its last two words. */
export function findTyped(text: string, pattern: RegExp, mostWords = 2): TypedText | null {
  let from = text.length + 1;
  for (let words = 1; words <= mostWords; words++) {
    from = text.lastIndexOf(' ', from - 2) + 1;
    const found = pattern.exec(text.slice(from));
    if (found) {
      const [fragment, query = ''] = found;
      const start = from + found.index;
      return { query, start, end: start + fragment.length };
    }
  }
  return null;
}
