import type * as onPhones from './lastingFile';

/** A browser's own address for a file ends with the page: this one holds the file itself. */
export const lastingFile: typeof onPhones.lastingFile = async (file) => {
  const blob = await (await fetch(file)).blob();
  URL.revokeObjectURL(file);
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(blob);
  });
};

/** Too large for an address. */
export const lastingVideo: typeof onPhones.lastingVideo = async (file) => file;

export const withPresentFiles: typeof onPhones.withPresentFiles = (text) => text;
export const dropOtherFiles: typeof onPhones.dropOtherFiles = async () => {};
