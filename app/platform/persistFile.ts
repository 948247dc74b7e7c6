import { Directory, File, Paths } from 'expo-file-system';

const unfinished = () => new Directory(Paths.document, 'unfinished');

let older: string[] | undefined; // files from before this start

function openFolder() {
  const folder = unfinished();
  folder.create({ intermediates: true, idempotent: true });
  older ??= folder.list().map(({ uri }) => uri);
  return folder;
}

/**
 * Moves a new photo out of the cache folder, which the system may clear. Returns its new address.
 */
export async function persistFile(file: string) {
  try {
    const photo = new File(file);
    await photo.move(openFolder());
    return photo.uri;
  } catch {
    return file; // still there for now
  }
}

/** The same for a video. */
export const persistVideo = persistFile;

/**
 * An update of the app moves its folder: replaces the old addresses in a text by the current ones.
 */
export const withCurrentPaths = (text: string) =>
  text.replace(
    /file:[^"]*\/unfinished\/(?=[^/"]+")/g,
    () => `${unfinished().uri.replace(/\/$/, '')}/`
  );

/** Deletes files from before this start that no stored text names. */
export async function deleteUnusedFiles(readKept: () => Promise<string[]>) {
  openFolder();
  const texts = await readKept();
  const isNamed = (uri: string) => texts.some((text) => text.includes(Paths.basename(uri)));
  for (const uri of older ?? []) if (!isNamed(uri)) new File(uri).delete();
  older = [];
}
