import { useState } from 'react';
import type { LayoutChangeEvent, LayoutRectangle } from 'react-native';

/** The last layout of the view that gets `onLayout`. */
export function useLayout() {
  const [layout, setLayout] = useState<LayoutRectangle>();
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const { width, height } = nativeEvent.layout;
    // In a browser a view below another page has no size. Pages that depend on it would lose their
    // scroll position.
    if (width > 0 || height > 0) setLayout(nativeEvent.layout);
  };
  return { layout, onLayout };
}
