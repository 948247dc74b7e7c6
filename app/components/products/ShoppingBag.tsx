import { useEffect, useState } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';

import { useNativeDriver } from '@/platform/animation';

import { ProductListIcon } from './ProductListIcon';

interface ShoppingBagProps {
  count: number;
  onPress: () => void;
  isLive?: boolean;
  style?: StyleProp<ViewStyle>;
}

const PAUSE = 3000; // ms
const SWING = [-1, 1, 0, -1, 1, 0];

/** The products of a livestream. While it is live the bag reminds of itself now and then. */
export function ShoppingBag({ count, onPress, isLive = true, style }: ShoppingBagProps) {
  const [turn] = useState(() => new Animated.Value(0));
  const isWiggling = isLive && count > 0;
  useEffect(() => {
    if (!isWiggling) return undefined;
    const steps = SWING.map((toValue, step) =>
      Animated.timing(turn, {
        toValue,
        duration: 100,
        delay: step === 0 ? PAUSE : 0,
        isInteraction: false, // in a browser all lists would wait for its end
        useNativeDriver,
      })
    );
    const wiggle = Animated.loop(Animated.sequence(steps));
    wiggle.start();
    return () => {
      wiggle.stop();
      turn.setValue(0);
    };
  }, [turn, isWiggling, count]);
  const rotate = turn.interpolate({ inputRange: [-1, 1], outputRange: ['-20deg', '20deg'] });
  return (
    <Animated.View style={[style, { transform: [{ rotate }] }]}>
      <ProductListIcon length={count} onPress={onPress} testName="ls_product_bag" />
    </Animated.View>
  );
}
