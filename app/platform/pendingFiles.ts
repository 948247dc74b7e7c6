/**
 * Photos and videos of unsent messages. On phones the files stay where they are: see
 * `persistFile.ts`.
 */
import { fileExists } from './files';

/** The address to store for a file. */
export const pendingFileAddress = (file: string) => file;

export const savePendingFile = async (_name: string, _file: string): Promise<void> => {};

/** The file's current address; undefined if it is lost. */
export const findPendingFile = async (_name: string, kept: string): Promise<string | undefined> =>
  (await fileExists(kept)) ? kept : undefined;

export const deletePendingFile = async (_name: string): Promise<void> => {};
