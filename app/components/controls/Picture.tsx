import { Image, type ImageContentFit, type ImageLoadEventData } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { colors } from '@/theme';
import type { IconGlyph } from '@/theme/iconSets';

import { Icon } from './Icon';

export interface PictureProps {
  /** An address or a picture shipped with the app; without one the placeholder shows. */
  source: string | number | null | undefined;
  style?: StyleProp<ViewStyle>;
  fit?: ImageContentFit;
  priority?: 'low' | 'normal' | 'high';
  fades?: boolean; // off for small pictures in long lists: hundreds of fades cost frames
  /** Drawn where there is no picture; null leaves the plain ground. */
  placeholder?: IconGlyph | null;
  label?: string; // for people who cannot see it
  onLoad?: (size: ImageLoadEventData['source']) => void;
  onMissing?: () => void;
  testID?: string;
}

const dish: IconGlyph = { set: 'material', name: 'restaurant' };

/** A picture that fades in over a quiet ground, which stays where the picture is missing. */
export function Picture({
  source,
  style,
  fit = 'cover',
  priority = 'normal',
  fades = true,
  placeholder = dish,
  label = '',
  onLoad,
  onMissing,
  testID,
}: PictureProps) {
  const [failedSource, setFailedSource] = useState<PictureProps['source']>();
  const isMissing = !source || source === failedSource;
  return (
    <View style={[styles.frame, style]} testID={testID}>
      {isMissing ? (
        placeholder && <Icon {...placeholder} color={colors.red_19} size={28} />
      ) : (
        <Image
          accessibilityLabel={label}
          contentFit={fit}
          onError={() => {
            setFailedSource(source);
            onMissing?.();
          }}
          onLoad={(event) => onLoad?.(event.source)}
          priority={priority}
          source={source}
          style={styles.picture}
          transition={fades ? 200 : 0}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { ...StyleSheet.absoluteFill, pointerEvents: 'none' }, // a mouse would drag it off the page
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: colors.white_6,
  },
});
