import type * as onPhones from './persistFile';

/** A blob URL ends with the page: this returns a data URL, which holds the file itself. */
export const persistFile: typeof onPhones.persistFile = async (file) => {
  const blob = await (await fetch(file)).blob();
  URL.revokeObjectURL(file);
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(blob);
  });
};

/** Videos are too large for a data URL. */
export const persistVideo: typeof onPhones.persistVideo = async (file) => file;

export const withCurrentPaths: typeof onPhones.withCurrentPaths = (text) => text;
export const deleteUnusedFiles: typeof onPhones.deleteUnusedFiles = async () => {};
