import { useEffect, useState, type ReactNode } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';

import { useTranslation } from '@/i18n';
import { useNativeDriver } from '@/platform/animation';

interface SkeletonProps {
  children: ReactNode; // grey shapes where the content will stand
  style?: StyleProp<ViewStyle>;
}

/** Breathes slowly, so that grey shapes are seen to be waiting. */
export function Skeleton({ children, style }: SkeletonProps) {
  const { t } = useTranslation();
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const fadeTo = (toValue: number) =>
      Animated.timing(opacity, {
        toValue,
        duration: 800,
        isInteraction: false, // in a browser all lists would wait for its end
        useNativeDriver,
      });
    const breathing = Animated.loop(Animated.sequence([fadeTo(0.5), fadeTo(1)]));
    breathing.start();
    return () => breathing.stop();
  }, [opacity]);
  return (
    <Animated.View
      aria-busy
      aria-label={t('general:GENERAL_LOADING')}
      role="progressbar"
      style={[style, { opacity }]}>
      {children}
    </Animated.View>
  );
}
