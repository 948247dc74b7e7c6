import { useEffect, useEffectEvent, type ReactElement, type RefObject } from 'react';
import type { View } from 'react-native';

const isSeen = (element: Element | undefined, { top, bottom }: DOMRect) => {
  const place = element?.getBoundingClientRect();
  return place !== undefined && place.height > 0 && place.top < bottom && place.bottom > top;
};

/**
 * Tells whose rows can be seen, after each change of the rows and whenever the function that it gives is
 * called. `before` stands before the blocks of rows.
 */
export function useRowsInSight(
  before: RefObject<View | null>,
  blocks: ReadonlyMap<string | number, readonly ReactElement<unknown>[]>,
  onSight: ((seen: readonly object[]) => void) | undefined
) {
  const look = () => {
    const content = (before.current as unknown as HTMLElement | null)?.parentElement;
    const room = content?.parentElement?.getBoundingClientRect();
    if (!content || !room || !onSight) return;
    const elements = [...content.children].slice(1);
    const seen = [...blocks.values()].flatMap((cells, index) =>
      isSeen(elements[index], room)
        ? cells.filter((_, row) => isSeen(elements[index]?.children[row], room))
        : []
    );
    onSight(seen.flatMap(({ props }) => (props as { item?: object }).item ?? []));
  };
  const onChange = useEffectEvent(look);
  useEffect(() => onChange(), [blocks]);
  return look;
}
