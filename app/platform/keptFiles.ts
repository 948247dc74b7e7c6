import { Directory, File, Paths } from 'expo-file-system';

/** Here neither the system nor the next version of the app clears anything away. */
const folder = () => new Directory(Paths.document, 'unsent');
const named = (name: string) => new File(folder(), name);

/** Keeps a copy of a file until it is dropped; pickers give files that are soon gone. */
export async function keepFile(name: string, file: string) {
  folder().create({ intermediates: true, idempotent: true });
  await new File(file).copy(named(name), { overwrite: true });
}

/** The present address of a kept file: an update of the app moves them. */
export async function keptFile(name: string): Promise<string | undefined> {
  const file = named(name);
  return file.exists ? file.uri : undefined;
}

export async function dropFile(name: string) {
  const file = named(name);
  if (file.exists) file.delete();
}
