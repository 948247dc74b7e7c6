/*
 * Draws the entries of a list with drag handles and passes the new order to `onSort`. The entries
 * keep their keys on the way, so the caller can go on using them to tell rows apart. The scroll
 * view of the wizard comes from the context and goes to the sortable list.
 */
import { Suspense, use } from 'react';
import { StyleSheet, View } from 'react-native';

import { SortableRows } from '@/components/sorting/SortableRows';
import { RowFrame } from '@/components/typing/RowFrame';
import type { Entry } from '@/components/typing/useEntries';
import { WizardPage } from '@/components/typing/wizardPage';
import { styling } from '@/theme';

import { RowText } from './EditorRow';
import { numberingOf, type AnyRow, type RowsKind } from './rows';

interface RowsToSortProps<Row extends AnyRow> {
  kind: RowsKind<Row>;
  entries: Entry<Row>[];
  onSort: (sorted: Entry<Row>[]) => void;
}

/** The rows with a handle each, to be dragged into order. */
export function RowsToSort<Row extends AnyRow>({ kind, entries, onSort }: RowsToSortProps<Row>) {
  const { page } = use(WizardPage);
  // Numbers and indents come from the position in `entries`, not from the rows themselves.
  const numbering = numberingOf(entries);
  const isUnder = (index: number) => numbering[index]?.isUnder ?? false;
  const renderEntry = ({ row }: Entry<Row>, index: number) => (
    <View style={styles.text}>
      <RowText kind={kind} number={numbering[index]?.number ?? 1} row={row} />
    </View>
  );
  // While the sortable list is suspended, the same rows appear with an empty box in place of the
  // handle, so the text need not jump when the handles arrive.
  return (
    <Suspense
      fallback={entries.map((entry, index) => (
        <RowFrame isUnder={isUnder(index)} key={entry.key}>
          <View style={styles.handle} />
          {renderEntry(entry, index)}
        </RowFrame>
      ))}>
      <SortableRows
        items={entries}
        keyOf={({ key }) => key}
        onSort={onSort}
        page={page}
        renderRow={(entry, { index, isHeld, handle }) => (
          <RowFrame isHeld={isHeld} isUnder={isUnder(index)}>
            <View testID="drag_handle">{handle}</View>
            {renderEntry(entry, index)}
          </RowFrame>
        )}
      />
    </Suspense>
  );
}

const styles = StyleSheet.create({
  text: { flex: 1, gap: 2, paddingVertical: 8, paddingRight: 8 },
  handle: { width: styling.touch },
});
