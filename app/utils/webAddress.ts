/** Whether a text is the whole address of a web page, picture or file. */
export const isWebAddress = (text: string) => /^https?:\/\/\S+$/i.test(text);

/** Records name a file of a public folder or give its whole address. */
export const inFolder = (folder: string, file: string) =>
  isWebAddress(file) ? file : folder + file;
