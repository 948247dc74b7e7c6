import type { ReactNode } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';

import { useLoopedAnimation } from '@/hooks/useLoopedAnimation';
import { useTranslation } from '@/i18n';

interface SkeletonProps {
  children: ReactNode; // grey shapes where the content will stand
  style?: StyleProp<ViewStyle>;
}

const BREATH = [
  { toValue: 0.5, duration: 800 },
  { toValue: 1, duration: 800 },
];

/** Fades in and out slowly, to show that the grey shapes are placeholders. */
export function Skeleton({ children, style }: SkeletonProps) {
  const { t } = useTranslation();
  const opacity = useLoopedAnimation(BREATH);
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
