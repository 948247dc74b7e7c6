import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

import { persistFile } from './persistFile';

export interface Area {
  originX: number;
  originY: number;
  width: number;
  height: number;
}

interface Changes {
  /** What is kept of the photo, in its own pixels. */
  crop?: Area;
  /** One side; the other follows. */
  resize?: { width: number } | { height: number };
  quality: number; // 0 to 1
}

/** Writes a changed JPEG copy of a photo, upright and without what the camera noted in it. */
export async function editPhoto(uri: string, { crop, resize, quality }: Changes) {
  const photo = ImageManipulator.manipulate(uri);
  if (crop) photo.crop(crop);
  if (resize) photo.resize(resize);
  const edited = await photo.renderAsync();
  try {
    const { uri, width, height } = await edited.saveAsync({
      compress: quality,
      format: SaveFormat.JPEG,
    });
    return { uri: await persistFile(uri), width, height };
  } finally {
    // Pictures are large, and would otherwise stay until memory is tidied up.
    photo.release();
    edited.release();
  }
}
