import { useEffect, useEffectEvent, type ReactElement, type RefObject } from 'react';
import type { View } from 'react-native';

const PAUSE = 250; // ms between checks: one for each scroll event would cost frames

const isSeen = (element: Element | undefined, { top, bottom }: DOMRect) => {
  const place = element?.getBoundingClientRect();
  return place !== undefined && place.height > 0 && place.top < bottom && place.bottom > top;
};

/**
 * Reports the visible rows, now and whenever they may have changed. `before` is an empty view above
 * the blocks.
 */
export function useVisibleBlockRows(
  before: RefObject<View | null>,
  blocks: ReadonlyMap<string | number, readonly ReactElement<unknown>[]>,
  onVisibleRows: ((seen: readonly object[]) => void) | undefined
) {
  const look = useEffectEvent((list: Element, content: Element) => {
    const viewport = list.getBoundingClientRect();
    const elements = [...content.children].slice(1);
    const seen = [...blocks.values()].flatMap((cells, index) =>
      isSeen(elements[index], viewport)
        ? cells.filter((_, row) => isSeen(elements[index]?.children[row], viewport))
        : []
    );
    onVisibleRows?.(seen.flatMap(({ props }) => (props as { item?: object }).item ?? []));
  });
  useEffect(() => {
    const content = (before.current as unknown as HTMLElement).parentElement;
    const list = content?.parentElement;
    if (!list) return undefined;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const lookSoon = () => {
      timer ??= setTimeout(() => {
        timer = undefined;
        look(list, content);
      }, PAUSE);
    };
    lookSoon();
    list.addEventListener('scroll', lookSoon, { passive: true });
    return () => {
      clearTimeout(timer);
      list.removeEventListener('scroll', lookSoon);
    };
  }, [before, blocks]);
}
