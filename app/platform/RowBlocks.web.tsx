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
  onVisibleRows?: (seen: readonly object[]) => void; // from the list's props
}

/**
 * Renders the rows of a long list in blocks with `content-visibility`. A browser skips a whole
 * block that is out of view. Row by row it would check hundreds of them in every frame.
 */
export function RowBlocks({ children, onVisibleRows, ...props }: RowBlocksProps) {
  const { cells, sign } = useWhileInSight(children as Cell[]);
  const [arranged, setArranged] = useState(nothing);
  if (arranged.cells !== cells) setArranged(arrange(cells, arranged));
  useVisibleBlockRows(sign, arranged.blocks, onVisibleRows);
  // Scroll anchoring keeps the first visible element in place. Near the newest row that has to be
  // the empty view before it, or new messages would stay out of view.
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
 * Groups the cells into blocks. A FlatList creates all cells again when a row is added or removed.
 * Unchanged ones are kept, or one new message would render thousands of others again.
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
 * Scroll anchoring doesn't work while another page covers the list: new rows are held back until it
 * is visible again. The width of `sign` tells when that is.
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
        // A browser looks for an anchor only when the list scrolls.
        const { scrollTop } = list;
        list.scrollTop = scrollTop - 1;
        list.scrollTop = scrollTop;
      }
      flushSync(() => setHeld(undefined)); // before anybody sees the list without them
    });
    observer.observe(element);
    return () => observer.disconnect();
  }, []);
  return { cells: held ?? cells, sign };
}

/**
 * Rendered once in full before it may be skipped: with a wrong height the reader would lose their
 * place.
 */
const Block = memo(function Block({ rows }: { rows: Cell[] }) {
  const [rendered, setRendered] = useState(0);
  const { length } = rows;
  useEffect(() => {
    let frame = requestAnimationFrame(() => {
      frame = requestAnimationFrame(() => setRendered(length));
    });
    return () => cancelAnimationFrame(frame);
  }, [length]);
  return <View style={[blockStyle, rendered === length && passedOver]}>{rows}</View>;
});

type Places = Map<Key | null, number>;

/** Rows stay in their block when others are added: in another block they would be mounted again. */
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
