import { EnvConfig } from '@/config/env';

/** Adds our logo to a copy of a picture. The result is a JPEG file, or a data URL. */
export async function addWatermark(picture: string, result: 'file' | 'data') {
  const { default: Marker, ImageFormat } = await import('react-native-image-marker');
  const { uri } = await Marker.markImage({
    backgroundImage: { src: { uri: picture }, scale: 1 },
    watermarkImages: [
      { src: { uri: EnvConfig.WATERMARK_LOGO_URL }, scale: 0.2, position: { X: 20, Y: 20 } },
    ],
    quality: 100,
    saveFormat: result === 'file' ? ImageFormat.jpg : ImageFormat.base64,
  });
  if (uri.startsWith('/')) return `file://${uri}`;
  return uri.replace(/\s/g, ''); // the library breaks the data into lines, which isn't an address
}
