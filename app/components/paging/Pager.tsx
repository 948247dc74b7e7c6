import { useImperativeHandle, useRef, type ReactElement, type Ref } from 'react';
import { FlatList } from 'react-native';

import { windowWidth } from '@/utils/windowSize';

export interface PagerHandle {
  turnTo: (index: number) => void;
}

interface PagerProps<Page> {
  pages: readonly Page[];
  renderPage: (page: Page, index: number) => ReactElement;
  height: number;
  onTurn?: (index: number) => void;
  ref?: Ref<PagerHandle>;
}

/** Pages as wide as the window, side by side, to swipe through one at a time. */
export function Pager<Page>({ pages, renderPage, height, onTurn, ref }: PagerProps<Page>) {
  const list = useRef<FlatList<Page>>(null);
  useImperativeHandle(ref, () => ({
    turnTo: (index) => list.current?.scrollToOffset({ offset: index * windowWidth }),
  }));
  return (
    <FlatList
      bounces={false}
      data={pages}
      getItemLayout={(_, index) => ({ index, length: windowWidth, offset: index * windowWidth })}
      horizontal
      initialNumToRender={1}
      keyExtractor={(_, index) => String(index)}
      onScroll={({ nativeEvent }) =>
        onTurn?.(Math.round(nativeEvent.contentOffset.x / windowWidth))
      }
      overScrollMode="never"
      pagingEnabled
      ref={list}
      renderItem={({ item, index }) => renderPage(item, index)}
      scrollEnabled={pages.length > 1}
      scrollEventThrottle={16}
      showsHorizontalScrollIndicator={false}
      style={{ width: windowWidth, height, flexGrow: 0 }}
      windowSize={3}
    />
  );
}
