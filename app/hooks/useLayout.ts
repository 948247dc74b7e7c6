import { useState } from 'react';
import type { LayoutChangeEvent, LayoutRectangle } from 'react-native';

/** Remembers where the view that gets `onLayout` was last laid out. */
export function useLayout() {
  const [layout, setLayout] = useState<LayoutRectangle>();
  const onLayout = (event: LayoutChangeEvent) => setLayout(event.nativeEvent.layout);
  return { layout, onLayout };
}
