/*
 * Wraps the image of expo-image so that it covers its parent, lets touches through to what lies
 * behind and reports the picture's own size once loaded.
 */
import { Image, type ImageContentFit } from 'expo-image';
import { StyleSheet } from 'react-native';

interface FillingImageProps {
  source: string | number;
  fit: ImageContentFit;
  priority?: 'low' | 'normal' | 'high';
  fadeTime?: number; // ms
  label?: string; // for people who cannot see it
  onLoad?: (size: { width: number; height: number }) => void;
  onError?: () => void;
}

/** A picture that fills the box around it. */
export function FillingImage({
  fit,
  fadeTime = 0,
  label = '',
  onLoad,
  ...props
}: FillingImageProps) {
  // `source`, `priority` and `onError` go through in `props` under the same names.
  return (
    <Image
      {...props}
      accessibilityLabel={label}
      contentFit={fit}
      onLoad={({ source }) => onLoad?.(source)}
      style={styles.image}
      transition={fadeTime}
    />
  );
}

const styles = StyleSheet.create({
  image: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
