import {
  getPendingResultAsync,
  launchImageLibraryAsync,
  type ImagePickerOptions,
} from 'expo-image-picker';

/** A file as the gallery tells it. */
export interface PickedMedia {
  uri: string;
  width: number;
  height: number;
  mimeType?: string;
  fileSize?: number; // bytes
  duration?: number | null; // ms; of videos
}

/** Lets the user choose from the gallery; whoever cancels has chosen nothing. */
export async function pickMedia(options: ImagePickerOptions): Promise<PickedMedia[]> {
  return (await launchImageLibraryAsync(options)).assets ?? [];
}

/** What the user chose while Android ended the app. It tells only once. */
export async function pickedBefore(): Promise<PickedMedia[]> {
  const result = await getPendingResultAsync();
  return result && 'assets' in result ? (result.assets ?? []) : [];
}
