import { useRef, useState } from 'react';
import type { FlatList, LayoutChangeEvent } from 'react-native';

const OWN_SCROLLING = 400; // ms in which the list may still tell of a scrolling that began here

/**
 * Opens a list at its first entry, below whatever stands above them, or at the very top (`free`), and
 * goes to its end for what the user adds. While more arrives it stays at that place, until the user scrolls.
 */
export function useListScroll<T>(opensAt: 'entries' | 'free') {
  const list = useRef<FlatList<T>>(null);
  const place = useRef<'entries' | 'end' | 'free'>(opensAt);
  const entriesTop = useRef(0);
  const heights = useRef({ content: 0, visible: 0 }); // a list's own `scrollToEnd` guesses at new rows
  const movedAt = useRef(0);
  const [isLaidOut, setPlaced] = useState(false);
  const [isOnWayToEnd, setOnWayToEnd] = useState(false);

  const keepPlace = () => {
    if (place.current === 'free') return;
    movedAt.current = Date.now();
    const { content, visible } = heights.current;
    const offset = place.current === 'end' ? content - visible : entriesTop.current;
    list.current?.scrollToOffset({ offset: Math.max(0, offset), animated: false });
  };
  const release = () => {
    place.current = 'free';
  };
  return {
    isLaidOut,
    onHeaderLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
      entriesTop.current = layout.height;
      keepPlace();
      setPlaced(true);
    },
    goToEnd() {
      place.current = 'end';
      setOnWayToEnd(true);
      keepPlace();
    },
    listProps: {
      ref: list,
      // Small steps, so that a slow phone drops no frame over them; to the end they would take seconds.
      maxToRenderPerBatch: isOnWayToEnd ? 50 : 4,
      onLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
        heights.current.visible = layout.height;
      },
      onContentSizeChange(_: number, height: number) {
        heights.current.content = height;
        keepPlace();
      },
      onScrollBeginDrag: release,
      // Browsers don't tell of a drag: whoever scrolled while more arrived would be thrown back.
      onTouchMove: release,
      onWheel: release,
      onScroll() {
        if (Date.now() - movedAt.current > OWN_SCROLLING) release();
      },
    },
  };
}
