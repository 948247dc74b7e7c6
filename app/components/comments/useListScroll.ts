import { useRef, useState } from 'react';
import type { FlatList, LayoutChangeEvent } from 'react-native';

const OWN_SCROLLING = 400; // ms in which scroll events may still come from our own scrolling

/**
 * Scrolls a list of comments: opens it at its first entry or at the very top (`free`), and goes to
 * the end when the user adds one. While more entries load it stays in place, until the user
 * scrolls.
 */
export function useListScroll<T>(opensAt: 'entries' | 'free') {
  const list = useRef<FlatList<T>>(null);
  const target = useRef<'entries' | 'end' | 'free'>(opensAt);
  const entriesTop = useRef(0);
  // A FlatList's `scrollToEnd` guesses the height of new rows.
  const heights = useRef({ content: 0, visible: 0 });
  const movedAt = useRef(0);
  const [isLaidOut, setLaidOut] = useState(false);
  const [isOnWayToEnd, setOnWayToEnd] = useState(false);

  const scrollToTarget = () => {
    if (target.current === 'free') return;
    movedAt.current = Date.now();
    const { content, visible } = heights.current;
    const offset = target.current === 'end' ? content - visible : entriesTop.current;
    list.current?.scrollToOffset({ offset: Math.max(0, offset), animated: false });
  };
  const release = () => {
    target.current = 'free';
  };
  return {
    isLaidOut,
    onHeaderLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
      entriesTop.current = layout.height;
      scrollToTarget();
      setLaidOut(true);
    },
    goToEnd() {
      target.current = 'end';
      setOnWayToEnd(true);
      scrollToTarget();
    },
    listProps: {
      ref: list,
      // Small batches, so that a slow phone drops no frames. On the way to the end they would take
      // seconds.
      maxToRenderPerBatch: isOnWayToEnd ? 50 : 4,
      onLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
        heights.current.visible = layout.height;
      },
      onContentSizeChange(_: number, height: number) {
        heights.current.content = height;
        scrollToTarget();
      },
      onScrollBeginDrag: release,
      // Browsers report no drag events. Without this the list would jump back while the user
      // scrolls and more comments load.
      onTouchMove: release,
      onWheel: release,
      onScroll() {
        if (Date.now() - movedAt.current > OWN_SCROLLING) release();
      },
    },
  };
}
