import {
  createContext,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
  type ReactElement,
  type Ref,
} from 'react';
import { FlatList, useWindowDimensions, View } from 'react-native';

import { sidewaysStyle } from '@/platform/longList';

export interface PagerHandle {
  turnTo: (index: number) => void;
}

interface PagerProps<Page> {
  pages: readonly Page[];
  renderPage: (page: Page, index: number) => ReactElement;
  height: number;
  keepsPages?: boolean; // keeps all pages mounted, not only the neighbours of the visible one
  onTurn?: (index: number) => void;
  onMove?: (position: number) => void; // the scroll position in pages, such as 1.5
  ref?: Ref<PagerHandle>;
}

/** Locks the pager while something inside a page is dragged. Outside of a pager it does nothing. */
export const LockPager = createContext<(isLocked: boolean) => void>(() => {});

/** Pages as wide as the window, side by side, to swipe through one at a time. */
export function Pager<Page>({
  pages,
  renderPage,
  height,
  keepsPages = false,
  onTurn,
  onMove,
  ref,
}: PagerProps<Page>) {
  const { width } = useWindowDimensions();
  const [isLocked, setLocked] = useState(false);
  const list = useRef<FlatList<Page>>(null);
  const current = useRef(0);
  useImperativeHandle(ref, () => ({
    turnTo: (index) => list.current?.scrollToOffset({ offset: index * width }),
  }));
  useLayoutEffect(() => {
    // A foldable phone, or a window beside another one, has got another width.
    const offset = current.current * width;
    if (offset > 0) list.current?.scrollToOffset({ offset, animated: false });
  }, [width]);
  const [only] = pages;
  if (pages.length === 1 && only !== undefined) {
    return <View style={{ width, height }}>{renderPage(only, 0)}</View>; // nothing to scroll
  }
  return (
    <LockPager value={setLocked}>
      <FlatList
        bounces={false}
        data={pages}
        getItemLayout={(_, index) => ({ index, length: width, offset: index * width })}
        horizontal
        initialNumToRender={1}
        keyExtractor={(_, index) => String(index)}
        onScroll={({ nativeEvent }) => {
          const position = nativeEvent.contentOffset.x / width;
          current.current = Math.round(position);
          onMove?.(position);
          onTurn?.(current.current);
        }}
        overScrollMode="never"
        pagingEnabled
        ref={list}
        renderItem={({ item, index }) => (
          <View style={{ width, height }}>{renderPage(item, index)}</View>
        )}
        scrollEnabled={!isLocked}
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
        style={[{ width, height, flexGrow: 0 }, sidewaysStyle]}
        windowSize={keepsPages ? 2 * pages.length + 1 : 3}
      />
    </LockPager>
  );
}
