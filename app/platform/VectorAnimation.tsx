/*
 * Hands parsed animation data to the native Lottie view, which starts by itself and fills its box,
 * cropping what sticks out.
 */
import LottieView, { type AnimationObject } from 'lottie-react-native';
import type { StyleProp, ViewStyle } from 'react-native';

export type AnimationFile = AnimationObject;

interface VectorAnimationProps {
  data: AnimationFile; // parsed
  onEnd: () => void;
  style: StyleProp<ViewStyle>;
}

/** Plays a vector animation once. */
export const VectorAnimation = ({ data, onEnd, style }: VectorAnimationProps) => (
  <LottieView
    autoPlay
    loop={false}
    onAnimationFinish={onEnd}
    resizeMode="cover"
    source={data}
    style={style}
  />
);
