/*
 * Wraps the product icon in a view that turns with a looped animation.
 */
import { Animated, type StyleProp, type ViewStyle } from 'react-native';

import { useLoopedAnimation } from '@/hooks/useLoopedAnimation';

import { ProductListIcon } from './ProductListIcon';

interface ShoppingBagProps {
  count: number;
  onPress: () => void;
  isLive?: boolean;
  style?: StyleProp<ViewStyle>;
}

const PAUSE = 3000; // ms
/**
 * The steps add up to 3000 + 6 × 100 = 3600 ms. Ending at 0 leaves the bag upright.
 */
const SWING = [-1, 1, 0, -1, 1, 0].map((toValue, step) => ({
  toValue,
  duration: 100,
  delay: step === 0 ? PAUSE : 0,
}));

/** Opens the products of a livestream. While it is live, the bag swings now and then. */
export function ShoppingBag({ count, onPress, isLive = true, style }: ShoppingBagProps) {
  // Gives false when not live and otherwise the count, so an empty bag passes 0, which is falsy
  // too.
  const turn = useLoopedAnimation(SWING, isLive && count);
  const rotate = turn.interpolate({ inputRange: [-1, 1], outputRange: ['-20deg', '20deg'] });
  return (
    <Animated.View style={[style, { transform: [{ rotate }] }]}>
      <ProductListIcon length={count} onPress={onPress} testName="ls_product_bag" />
    </Animated.View>
  );
}
