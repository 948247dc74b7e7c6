import {
  memo,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
  type Key,
  type ReactElement,
} from 'react';
import { flushSync } from 'react-dom';
import { ScrollView, View, type ScrollViewProps } from 'react-native';

import { useVisibleBlockRows } from './useVisibleBlockRows.web';

const ROWS = 20; // in a block
const blockStyle = { containIntrinsicSize: 'auto 2000px' } as object; // as high as it was last
const passedOver = { contentVisibility: 'auto' } as object;

/** What a FlatList makes of a row, its header or its footer. */
type Cell = ReactElement<{ item?: unknown; renderItem?: unknown }>;

interface Arranged {
  cells: Cell[];
  places: Places;
  blocks: Map<string | number, Cell[]>;
}
const nothing: Arranged = { cells: [], places: new Map(), blocks: new Map() };

interface RowBlocksProps extends ScrollViewProps {
  onVisibleRows?: (seen: readonly object[]) => void; // given to the list
}

/**
 * What scrolls the low rows of a long list. They come in blocks, which a browser passes over as a
 * whole while they are out of sight: else it goes through hundreds of rows whenever one comes near,
 * or asks for each of them in every frame where it is.
 */
export function RowBlocks({ children, onVisibleRows, ...props }: RowBlocksProps) {
  const { cells, sign } = useWhileInSight(children as Cell[]);
  const [arranged, setArranged] = useState(nothing);
  if (arranged.cells !== cells) setArranged(arrange(cells, arranged));
  useVisibleBlockRows(sign, arranged.blocks, onVisibleRows);
  // A browser holds on to the first that is in sight: this near to the newest row, to what lies before it.
  const near = props.maintainVisibleContentPosition?.autoscrollToTopThreshold ?? 0;
  return (
    <ScrollView {...props}>
      <View ref={sign} style={{ height: near, marginBottom: -near }} />
      {Array.from(arranged.blocks, ([block, inIt]) =>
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
 * Puts the cells in blocks. The list makes all of them anew whenever a row comes or goes: where the row and
 * the way to draw it are the same the old one stays, or one message would draw thousands of others again.
 */
function arrange(cells: Cell[], before: Arranged): Arranged {
  const places = placesOf(cells, before.places);
  const blocks: Arranged['blocks'] = new Map();
  for (const cell of cells) {
    const { key } = cell;
    const block = key?.startsWith('$') ? key : Math.floor((places.get(key) ?? 0) / ROWS);
    const inIt = blocks.get(block);
    if (inIt) inIt.push(cell);
    else blocks.set(block, [cell]);
  }
  for (const [block, inIt] of blocks) {
    const old = before.blocks.get(block);
    if (!old || typeof block === 'string') continue;
    const rows = inIt.map((cell, n) =>
      isSame(old[n], cell) ? old[n] : (old.find((known) => isSame(known, cell)) ?? cell)
    );
    const isUnchanged = rows.length === old.length && rows.every((row, n) => row === old[n]);
    blocks.set(block, isUnchanged ? old : rows);
  }
  return { cells, places, blocks };
}

const isSame = (known: Cell | undefined, { key, props }: Cell): known is Cell =>
  known?.key === key &&
  known.props.item === props.item &&
  known.props.renderItem === props.renderItem;

/**
 * A browser keeps a reader's place when rows come before it, but not in what another page covers: there
 * they wait until it is in sight again. `sign` tells, by its width.
 */
function useWhileInSight(cells: Cell[]) {
  const sign = useRef<View>(null);
  const [held, setHeld] = useState<Cell[]>();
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
const Block = memo(function Block({ rows }: { rows: Cell[] }) {
  const [drawn, setDrawn] = useState(0);
  const { length } = rows;
  useEffect(() => {
    let frame = requestAnimationFrame(() => {
      frame = requestAnimationFrame(() => setDrawn(length));
    });
    return () => cancelAnimationFrame(frame);
  }, [length]);
  return <View style={[blockStyle, drawn === length && passedOver]}>{rows}</View>;
});

type Places = Map<Key | null, number>;

/**
 * Rows keep their places when others come before or between them, those in the middle above all: in
 * another block they would be made anew.
 */
function placesOf(cells: Cell[], before: Places) {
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
