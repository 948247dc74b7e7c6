import { useRef, useState } from 'react';
import type { LayoutRectangle, View } from 'react-native';

/** Finds out where on the screen the view that gets `ref` lies at the moment. */
export function useAnchor() {
  const ref = useRef<View>(null);
  const [anchor, setAnchor] = useState<LayoutRectangle>();
  const measure = () =>
    ref.current?.measureInWindow((x, y, width, height) => setAnchor({ x, y, width, height }));
  return { ref, anchor, measure };
}
