import { Directory, File, Paths } from 'expo-file-system';

const place = () => new Directory(Paths.document, 'unfinished');

let older: string[] | undefined; // addresses of what was there before this start

function openPlace() {
  const folder = place();
  folder.create({ intermediates: true, idempotent: true });
  older ??= folder.list().map(({ uri }) => uri);
  return folder;
}

/** Takes a photo that was just made out of the folder that systems clear; gives its new address. */
export async function persistFile(file: string) {
  try {
    const photo = new File(file);
    await photo.move(openPlace());
    return photo.uri;
  } catch {
    return file; // good for now
  }
}

/** The same for a video. */
export const persistVideo = persistFile;

/** An update of the app moves all its files: the text with the addresses that they have now. */
export const withCurrentPaths = (text: string) =>
  text.replace(/file:[^"]*\/unfinished\/(?=[^/"]+")/g, () => `${place().uri.replace(/\/$/, '')}/`);

/** Deletes what was there before this start, except for what is named in what the app keeps. */
export async function deleteUnusedFiles(readKept: () => Promise<string[]>) {
  openPlace();
  const texts = await readKept();
  const isNamed = (uri: string) => texts.some((text) => text.includes(Paths.basename(uri)));
  for (const uri of older ?? []) if (!isNamed(uri)) new File(uri).delete();
  older = [];
}
