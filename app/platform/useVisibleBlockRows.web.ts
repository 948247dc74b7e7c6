/*
 * Tells a list's owner which rows are on screen. Each change of the blocks and each scroll event
 * asks for a check, and a shared timer merges these requests. The check then compares the boxes of
 * the rows with that of the list.
 */
import { useEffect, useEffectEvent, type ReactElement, type RefObject } from 'react';
import type { View } from 'react-native';

const PAUSE = 250; // ms between checks: one for each scroll event would cost frames

const isVisible = (element: Element | undefined, { top, bottom }: DOMRect) => {
  const box = element?.getBoundingClientRect();
  // Touching the edge isn't enough: in a list from 100 to 700, a row from 60 to 100 is out of
  // sight.
  return box !== undefined && box.height > 0 && box.top < bottom && box.bottom > top;
};

/**
 * Reports the visible rows, now and whenever they may have changed. `marker` is an empty view above
 * the blocks.
 */
export function useVisibleBlockRows(
  marker: RefObject<View | null>,
  blocks: ReadonlyMap<string | number, readonly ReactElement<unknown>[]>,
  onVisibleRows: ((visible: readonly object[]) => void) | undefined
) {
  const look = useEffectEvent((list: Element, content: Element) => {
    const viewport = list.getBoundingClientRect();
    // Leaves out the marker, so that element 0 belongs to the first block. The blocks must be
    // rendered in the map's order, and their rows in the order of the cells.
    const elements = [...content.children].slice(1);
    const visible = [...blocks.values()].flatMap((cells, index) =>
      isVisible(elements[index], viewport)
        ? cells.filter((_, row) => isVisible(elements[index]?.children[row], viewport))
        : []
    );
    // Cells without an `item` add nothing to the result.
    onVisibleRows?.(visible.flatMap(({ props }) => (props as { item?: object }).item ?? []));
  });
  useEffect(() => {
    const content = (marker.current as unknown as HTMLElement).parentElement;
    const list = content?.parentElement;
    if (!list) return undefined;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const lookSoon = () => {
      // A pending check is kept, not postponed: scrolling at 0, 100 and 200 ms leads to one check
      // at 250, so long scrolls are reported along the way.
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
  }, [marker, blocks]);
}
