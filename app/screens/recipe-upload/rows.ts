/** What ingredients and steps have in common: rows, and headers that the rows below them belong to. */
import type { ReactElement } from 'react';

import type { Entry } from '@/components/typing/useEntries';
import type { TextKey } from '@/i18n';
import type { IngredientRow } from '@/utils/recipeIngredients';
import type { InstructionRow } from '@/utils/recipeInstructions';

export type AnyRow = IngredientRow | InstructionRow;

/** What differs between the editors of ingredients and steps. */
export interface RowsKind<Row extends AnyRow> {
  name: 'ingredients' | 'steps';
  texts: {
    title: TextKey;
    hint: TextKey; // while there are no rows
    placeholder: TextKey; // of the field for a whole list
    one: TextKey; // of the field for one row
    add: TextKey;
    edit: TextKey;
    remove: TextKey;
    headerHint: TextKey;
    demo: TextKey;
  };
  sample?: ReactElement; // in the field for a whole list, until it is used
  makeHeader: () => Row;
  /** The empty row that "Add" opens. Without it a field takes several lines at once. */
  newRow?: Row;
  /** While a row is edited, the page can't be left and no other row opens. */
  isHolding: boolean;
  readLines: (text: string) => Promise<Row[]> | Row[];
  /** The rows that an edited text becomes; empty if the text is no row. */
  readEdited: (text: string) => Promise<Row[]> | Row[];
  textOf: (row: Row) => string; // to be edited
  renderRow: (row: Row) => ReactElement;
  /** Written above a row; `number` counts anew below each header. */
  label?: (number: number) => string;
}

/** The title of a header; null for any other row. */
export const titleOf = (row: AnyRow) => (typeof row === 'object' ? (row.section ?? null) : null);

/** The number of each entry below its header, from 1, and whether it has a header. */
export function numberingOf(entries: readonly Entry<AnyRow>[]) {
  let header = -1;
  return entries.map(({ row }, index) => {
    if (titleOf(row) !== null) header = index;
    return { number: index - header, isUnder: header >= 0 && header !== index };
  });
}
