import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

import { persistFile } from './persistFile';

export interface Area {
  originX: number;
  originY: number;
  width: number;
  height: number;
}

interface Changes {
  /** The part to keep, in pixels of the photo. */
  crop?: Area;
  /** One side; the other keeps the proportions. */
  resize?: { width: number } | { height: number };
  quality: number; // 0 to 1
}

/**
 * Saves a changed copy of a photo as JPEG: upright and without metadata, which may hold the place
 * where it was taken.
 */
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
    // Frees the memory at once: photos are large.
    photo.release();
    edited.release();
  }
}
