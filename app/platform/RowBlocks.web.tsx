import { useEffect, useEffectEvent, useRef, useState, type Key, type ReactElement } from 'react';
import { flushSync } from 'react-dom';
import { ScrollView, View, type ScrollViewProps } from 'react-native';

const ROWS = 20; // in a block
const blockStyle = { containIntrinsicSize: 'auto 2000px' } as object; // as high as it was last
const passedOver = { contentVisibility: 'auto' } as object;

/**
 * What scrolls the low rows of a long list. They come in blocks, which a browser passes over as a
 * whole while they are out of sight: else it goes through hundreds of rows whenever one comes near,
 * or asks for each of them in every frame where it is.
 */
export function RowBlocks({ children, ...props }: ScrollViewProps) {
  const { cells, sign } = useWhileInSight(children as ReactElement[]); // those that a FlatList makes
  const [{ placed, places }, setPlaces] = useState<{ placed?: ReactElement[]; places: Places }>({
    places: new Map(),
  });
  if (placed !== cells) setPlaces({ placed: cells, places: placesOf(cells, places) });
  const blocks = Map.groupBy(cells, ({ key }) =>
    key?.startsWith('$') ? key : Math.floor((places.get(key) ?? 0) / ROWS)
  );
  // A browser holds on to the first that is in sight: this near to the newest row, to what lies before it.
  const near = props.maintainVisibleContentPosition?.autoscrollToTopThreshold ?? 0;
  return (
    <ScrollView {...props}>
      <View ref={sign} style={{ height: near, marginBottom: -near }} />
      {Array.from(blocks, ([block, inIt]) =>
        typeof block === 'number' ? (
          <Block key={block} rows={inIt} />
        ) : (
          inIt[0] // the list's header or footer
        )
      )}
    </ScrollView>
  );
}

/**
 * A browser keeps a reader's place when rows come before it, but not in what another page covers: there
 * they wait until it is in sight again. `sign` tells, by its width.
 */
function useWhileInSight(cells: ReactElement[]) {
  const sign = useRef<View>(null);
  const [held, setHeld] = useState<ReactElement[]>();
  const hold = useEffectEvent(() => setHeld(cells));
  useEffect(() => {
    const element = sign.current as unknown as HTMLElement;
    const observer = new ResizeObserver(() => {
      if (element.offsetWidth === 0) return hold();
      const list = element.parentElement?.parentElement;
      if (list) {
        // Only when it scrolls does it look for a row to hold on to.
        const { scrollTop } = list;
        list.scrollTop = scrollTop - 1;
        list.scrollTop = scrollTop;
      }
      flushSync(() => setHeld(undefined)); // before it is seen without them
    });
    observer.observe(element);
    return () => observer.disconnect();
  }, []);
  return { cells: held ?? cells, sign };
}

/** Drawn once with all its rows before it is passed over: a wrong height would throw a reader far off. */
function Block({ rows }: { rows: ReactElement[] }) {
  const [drawn, setDrawn] = useState(0);
  const { length } = rows;
  useEffect(() => {
    let frame = requestAnimationFrame(() => {
      frame = requestAnimationFrame(() => setDrawn(length));
    });
    return () => cancelAnimationFrame(frame);
  }, [length]);
  return <View style={[blockStyle, drawn === length && passedOver]}>{rows}</View>;
}

type Places = Map<Key | null, number>;

/**
 * Rows keep their places when others come before or between them, those in the middle above all: in
 * another block they would be made anew.
 */
function placesOf(cells: ReactElement[], before: Places) {
  const keys = cells.map(({ key }) => key);
  const known = keys.filter((key) => before.has(key));
  const anchor = known[known.length >> 1] ?? null;
  const middle = Math.max(0, keys.indexOf(anchor));
  const start = before.get(anchor) ?? 0;
  const places: Places = new Map();
  let place = start;
  for (const key of keys.slice(middle)) {
    place = Math.max(place, before.get(key) ?? place);
    places.set(key, place++);
  }
  place = start;
  for (const key of keys.slice(0, middle).reverse()) {
    place = Math.min(place - 1, before.get(key) ?? place);
    places.set(key, place);
  }
  return places;
}
