import { useEffect, useState, type Key, type ReactElement } from 'react';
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
  const cells = children as ReactElement[]; // those that a FlatList makes
  const [{ placed, places }, setPlaces] = useState<{ placed?: ReactElement[]; places: Places }>({
    places: new Map(),
  });
  if (placed !== cells) setPlaces({ placed: cells, places: placesOf(cells, places) });
  const blocks = Map.groupBy(cells, ({ key }) =>
    key?.startsWith('$') ? key : Math.floor((places.get(key) ?? 0) / ROWS)
  );
  return (
    <ScrollView {...props}>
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
