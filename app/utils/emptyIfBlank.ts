/** A text of nothing but blanks is empty; any other stays as it was typed. */
export const emptyIfBlank = (text: string) => (text.trim() === '' ? '' : text);
