import Marker, { ImageFormat } from 'react-native-image-marker';

import { EnvConfig } from '@/config/env';

const formats = { file: ImageFormat.jpg, data: ImageFormat.base64 };

/** Puts our logo on a copy of a picture: a JPEG file, or the picture's data as an address. */
export async function addWatermark(picture: string, result: keyof typeof formats) {
  const { uri } = await Marker.markImage({
    backgroundImage: { src: { uri: picture }, scale: 1 },
    watermarkImages: [
      { src: { uri: EnvConfig.WATERMARK_LOGO_URL }, scale: 0.2, position: { X: 20, Y: 20 } },
    ],
    quality: 100,
    saveFormat: formats[result],
  });
  return uri.startsWith('/') ? `file://${uri}` : uri;
}
