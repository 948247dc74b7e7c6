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
const skippedOutOfView = { contentVisibility: 'auto' } as object;

/** What a FlatList makes of a row, its header or its footer. */
type Cell = ReactElement<{ item?: unknown; renderItem?: unknown }>;

interface Grouped {
  cells: Cell[];
  indexes: RowIndexes;
  blocks: Map<string | number, Cell[]>;
}
const nothing: Grouped = { cells: [], indexes: new Map(), blocks: new Map() };

interface RowBlocksProps extends ScrollViewProps {
  onVisibleRows?: (visible: readonly object[]) => void; // from the list's props
}

/**
 * Renders the rows of a long list in blocks with `content-visibility`. A browser skips a whole
 * block that is out of view. Row by row it would check hundreds of them in every frame.
 */
export function RowBlocks({ children, onVisibleRows, ...props }: RowBlocksProps) {
  const { cells, marker } = useWhileVisible(children as Cell[]);
  const [grouped, setGrouped] = useState(nothing);
  if (grouped.cells !== cells) setGrouped(group(cells, grouped));
  useVisibleBlockRows(marker, grouped.blocks, onVisibleRows);
  // Scroll anchoring keeps the first visible element in place. Near the newest row that has to be
  // the empty view before it, or new messages would stay out of view.
  const threshold = props.maintainVisibleContentPosition?.autoscrollToTopThreshold ?? 0;
  return (
    <ScrollView {...props}>
      <View ref={marker} style={{ height: threshold, marginBottom: -threshold }} />
      {Array.from(grouped.blocks, ([block, rows]) =>
        typeof block === 'number' ? (
          <Block key={block} rows={rows} />
        ) : (
          rows[0] // the list's header or footer
        )
      )}
    </ScrollView>
  );
}

/**
 * Groups the cells into blocks. A FlatList creates all cells again when a row is added or removed.
 * Unchanged ones are kept, or one new message would render thousands of others again.
 */
function group(cells: Cell[], previous: Grouped): Grouped {
  const indexes = indexRows(cells, previous.indexes);
  const blocks: Grouped['blocks'] = new Map();
  for (const cell of cells) {
    const { key } = cell;
    const block = key?.startsWith('$') ? key : Math.floor((indexes.get(key) ?? 0) / ROWS);
    const rows = blocks.get(block);
    if (rows) rows.push(cell);
    else blocks.set(block, [cell]);
  }
  for (const [block, created] of blocks) {
    const old = previous.blocks.get(block);
    if (!old || typeof block === 'string') continue;
    const rows = created.map((cell, n) =>
      isSame(old[n], cell) ? old[n] : (old.find((known) => isSame(known, cell)) ?? cell)
    );
    const isUnchanged = rows.length === old.length && rows.every((row, n) => row === old[n]);
    blocks.set(block, isUnchanged ? old : rows);
  }
  return { cells, indexes, blocks };
}

const isSame = (known: Cell | undefined, { key, props }: Cell): known is Cell =>
  known?.key === key &&
  known.props.item === props.item &&
  known.props.renderItem === props.renderItem;

/**
 * Scroll anchoring doesn't work while another page covers the list: new rows are held back until it
 * is visible again. The width of `marker` tells when that is.
 */
function useWhileVisible(cells: Cell[]) {
  const marker = useRef<View>(null);
  const [held, setHeld] = useState<Cell[]>();
  const hold = useEffectEvent(() => setHeld(cells));
  useEffect(() => {
    const element = marker.current as unknown as HTMLElement;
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
  return { cells: held ?? cells, marker };
}

/**
 * Rendered once in full before it may be skipped: with a wrong height, what the user reads would
 * move.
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
  return <View style={[blockStyle, rendered === length && skippedOutOfView]}>{rows}</View>;
});

type RowIndexes = Map<Key | null, number>;

/**
 * The number of each row, which decides its block. It stays when other rows are added: in another
 * block the row would be mounted again.
 */
function indexRows(cells: Cell[], previous: RowIndexes) {
  const keys = cells.map(({ key }) => key);
  const known = keys.filter((key) => previous.has(key));
  const anchor = known[known.length >> 1] ?? null;
  const middle = Math.max(0, keys.indexOf(anchor));
  const start = previous.get(anchor) ?? 0;
  const indexes: RowIndexes = new Map();
  let index = start;
  for (const key of keys.slice(middle)) {
    index = Math.max(index, previous.get(key) ?? index);
    indexes.set(key, index++);
  }
  index = start;
  for (const key of keys.slice(0, middle).reverse()) {
    index = Math.min(index - 1, previous.get(key) ?? index);
    indexes.set(key, index);
  }
  return indexes;
}
