import {
  getPendingResultAsync,
  launchImageLibraryAsync,
  type ImagePickerOptions,
} from 'expo-image-picker';

/** A file from the gallery. */
export interface PickedMedia {
  uri: string;
  width: number;
  height: number;
  mimeType?: string;
  fileSize?: number; // bytes
  duration?: number | null; // ms; of videos
}

/** Opens the gallery. Empty after a cancel. */
export async function pickMedia(options: ImagePickerOptions): Promise<PickedMedia[]> {
  return (await launchImageLibraryAsync(options)).assets ?? [];
}

/** Files that the user chose while Android had closed the app. Only the first call gets them. */
export async function pickedBefore(): Promise<PickedMedia[]> {
  const result = await getPendingResultAsync();
  return result && 'assets' in result ? (result.assets ?? []) : [];
}
