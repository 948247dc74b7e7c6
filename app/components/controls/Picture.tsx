import { useEffect, useEffectEvent, useState, type ComponentProps, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useReconnectEffect } from '@/hooks/useReconnectEffect';
import { FillingImage } from '@/platform/FillingImage';
import { colors, hexAlpha } from '@/theme';
import type { IconGlyph } from '@/theme/iconSets';

import { Icon } from './Icon';

interface PictureProps {
  /** An address or a picture shipped with the app; without one the placeholder shows. */
  source: string | number | null | undefined;
  style?: StyleProp<ViewStyle>;
  fit?: ComponentProps<typeof FillingImage>['fit'];
  priority?: 'low' | 'normal' | 'high';
  fades?: boolean; // off for small pictures in long lists: hundreds of fades cost frames
  /** Shown if there is no picture; null leaves the plain background. */
  placeholder?: IconGlyph | null;
  label?: string; // for people who cannot see it
  onLoad?: (size: { width: number; height: number }) => void;
  onMissing?: () => void;
  testID?: string;
}

const dish: IconGlyph = { set: 'material', name: 'restaurant' };

/** A picture that fades in. Until then, and if it fails to load, a pale placeholder shows. */
export function Picture({
  source,
  style,
  placeholder = dish,
  onLoad,
  testID,
  ...props
}: PictureProps) {
  const { width, borderRadius } = StyleSheet.flatten(style) ?? {};
  const [shape, setShape] = useState<ViewStyle>(); // of a whole picture: no grey bars beside it
  const mark = placeholder && (
    <Icon
      {...placeholder}
      color={colors.red_1 + hexAlpha[40]}
      size={typeof width === 'number' ? Math.min(28, width * 0.6) : 28}
      style={styles.mark}
    />
  );
  return (
    <View style={[styles.frame, style, shape && styles.bare]} testID={testID}>
      {source ? (
        <Loaded
          {...props}
          key={source}
          mark={mark}
          onLoad={(size) => {
            if (props.fit === 'contain') {
              setShape({
                aspectRatio: size.width / size.height,
                height: 'auto',
                maxHeight: '100%',
                borderRadius,
              });
            }
            onLoad?.(size);
          }}
          shape={shape}
          source={source}
        />
      ) : (
        mark
      )}
    </View>
  );
}

interface LoadedProps extends Omit<PictureProps, 'style' | 'placeholder' | 'testID'> {
  source: string | number;
  mark: ReactNode;
  shape: ViewStyle | undefined;
}

const PAUSE = 2000; // ms before a failed picture is loaded again

/** Retries a picture that failed to load: once after a pause, and when the connection returns. */
function Loaded({
  source,
  mark,
  shape,
  fit = 'cover',
  priority = 'normal',
  fades = true,
  label = '',
  onLoad,
  onMissing,
}: LoadedProps) {
  const [attempt, setAttempt] = useState(1);
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  const hasFailed = state === 'failed';
  const tryAgain = () => {
    setState('loading');
    setAttempt(attempt + 1);
  };
  useReconnectEffect(hasFailed, tryAgain);
  const tryOnceMore = useEffectEvent(tryAgain);
  useEffect(() => {
    if (!hasFailed || attempt > 1) return undefined;
    const timer = setTimeout(() => tryOnceMore(), PAUSE);
    return () => clearTimeout(timer);
  }, [hasFailed, attempt]);
  const image = !hasFailed && (
    <FillingImage
      fadeTime={fades ? 200 : 0}
      fit={fit}
      key={attempt}
      label={label}
      onError={() => {
        setState('failed');
        onMissing?.();
      }}
      onLoad={(size) => {
        setState('loaded');
        onLoad?.(size);
      }}
      priority={priority}
      source={source}
    />
  );
  return (
    <>
      {(hasFailed || (attempt > 1 && state === 'loading')) && mark}
      {image && fit === 'contain' ? <View style={[styles.whole, shape]}>{image}</View> : image}
    </>
  );
}

const styles = StyleSheet.create({
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: colors.gray_16,
  },
  bare: { backgroundColor: colors.transparent },
  mark: { margin: 'auto' }, // in the middle, also where a low picture stands at the bottom
  whole: { flexShrink: 1, width: '100%', height: '100%', overflow: 'hidden' },
});
