import type { ReactElement } from 'react';
import type { ScrollView } from 'react-native';

import { lazyWithPreload } from '@/utils/lazyWithPreload';

interface SortableRow {
  index: number;
  isHeld: boolean;
  handle: ReactElement; // to be rendered inside the row, which is dragged by it; tiles need none
}

export interface SortableRowsProps<Item> {
  items: readonly Item[];
  keyOf(item: Item): string;
  renderRow(item: Item, row: SortableRow): ReactElement;
  onSort(items: Item[]): void;
  /**
   * The scrolling page around it, which moves on when a row is dragged to its edge:
   * `const [page, setPage] = useState<ScrollView | null>(null)` and `<ScrollView ref={setPage}>`.
   */
  page?: ScrollView | null;
  /** If set, the items are tiles of this height, side by side, and can be dragged by any part. */
  tileHeight?: number;
}

const SortableList = lazyWithPreload(async () => (await import('../draggable')).SortableList);

/** Rows that the user drags into another order. */
export function SortableRows<Item>(props: SortableRowsProps<Item>) {
  return <SortableList {...props} />;
}
