import { useState } from 'react';
import type { LayoutChangeEvent, LayoutRectangle } from 'react-native';

/** Remembers where the view that gets `onLayout` was last laid out. */
export function useLayout() {
  const [layout, setLayout] = useState<LayoutRectangle>();
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const { width, height } = nativeEvent.layout;
    // In a browser what another page covers has no size, and pages drawn by that lost their places.
    if (width > 0 || height > 0) setLayout(nativeEvent.layout);
  };
  return { layout, onLayout };
}
