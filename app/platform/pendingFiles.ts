/**
 * The photos and videos of what waits to be sent. Here they last where they are since they were picked,
 * as long as what the app keeps names them: see `persistFile.ts`.
 */
import { fileExists } from './files';

/** The address to write down for a file. */
export const pendingFileAddress = (file: string) => file;

export const savePendingFile = async (_name: string, _file: string): Promise<void> => {};

/** The present address of a kept file, unless it is lost. */
export const findPendingFile = async (_name: string, kept: string): Promise<string | undefined> =>
  (await fileExists(kept)) ? kept : undefined;

export const deletePendingFile = async (_name: string): Promise<void> => {};
