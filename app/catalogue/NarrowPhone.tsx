import type { ReactNode } from 'react';
import { View } from 'react-native';

/** A story in the width of the smallest phones. */
export function NarrowPhone({ children }: { children: ReactNode }) {
  return <View style={{ width: 320 }}>{children}</View>;
}
