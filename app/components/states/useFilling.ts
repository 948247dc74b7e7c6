import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

import type { usePagedList } from '@/hooks/api/pagedList';

type List = Pick<
  ReturnType<typeof usePagedList>,
  'data' | 'error' | 'hasNextPage' | 'isFetchingNextPage' | 'onEndReached'
>;

/** How many screens below the one in sight a list has ready. */
export const SCREENS_AHEAD = 2;

/**
 * Has a short list go on until it is long enough. By itself it tells of its end once for each length,
 * and that may be the same before and after its first page is there.
 */
export function useFilling({ data, error, hasNextPage, isFetchingNextPage, onEndReached }: List) {
  const heights = useRef({ content: 0, room: 0 });
  const [isShort, setShort] = useState(false);
  const measure = (height: Partial<typeof heights.current>) => {
    const { content, room } = Object.assign(heights.current, height);
    setShort(content > 0 && content <= (1 + SCREENS_AHEAD) * room);
  };
  const goOn = useEffectEvent(() => void onEndReached());
  const lacksMore = isShort && hasNextPage && !isFetchingNextPage && !error;
  useEffect(() => {
    if (lacksMore) goOn();
  }, [lacksMore, data.length]);
  return {
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => measure({ room: nativeEvent.layout.height }),
    onContentSizeChange: (_: number, content: number) => measure({ content }),
  };
}
