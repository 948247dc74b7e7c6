/*
 * Shows one row of a list in the recipe wizard, either as text with a menu or as an open field.
 * What differs between lists, such as labels, texts and the reading of typed lines, comes from the
 * kind, while section headers are handled here. Each change goes out through onReplace as the list
 * of rows that take this row's place: none removes it, several split it. Only whether the field is
 * open is kept here.
 */
import { use, useState } from 'react';
import { StyleSheet } from 'react-native';

import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { EditField } from '@/components/typing/EditField';
import { RowFrame } from '@/components/typing/RowFrame';
import { RowMenu } from '@/components/typing/RowMenu';
import { WizardPage } from '@/components/typing/wizardPage';
import { useTranslation } from '@/i18n';
import { colors, coralWords, fonts, textStyles } from '@/theme';

import { titleOf, type AnyRow, type RowsKind } from './rows';

interface RowTextProps<Row extends AnyRow> {
  kind: RowsKind<Row>;
  row: Row;
  number: number;
}

/** A row to be read. */
export function RowText<Row extends AnyRow>({ kind, row, number }: RowTextProps<Row>) {
  const { t } = useTranslation();
  // Null means an ordinary row. An empty string is a header that has no title yet, hence the
  // comparisons with null instead of a check for truth.
  const title = titleOf(row);
  const label = title === null ? kind.label?.(number) : t('recipeUpload:RECIPE_HEADER_TITLE');
  return (
    <>
      {label && <Text style={[styles.label, title !== null && styles.quiet]}>{label}</Text>}
      {title === null ? kind.renderRow(row) : <Text style={styles.title}>{title}</Text>}
    </>
  );
}

interface EditorRowProps<Row extends AnyRow> extends RowTextProps<Row> {
  isUnder: boolean;
  /**
   * Shown only while the row has no text yet.
   */
  error: string | undefined;
  /** Puts these in its place. */
  onReplace: (rows: Row[]) => void;
}

/** A row to be read, changed or taken out. One that has no text yet is open to be written. */
export function EditorRow<Row extends AnyRow>({
  kind,
  row,
  number,
  isUnder,
  error,
  onReplace,
}: EditorRowProps<Row>) {
  const { t } = useTranslation();
  const { isFree } = use(WizardPage);
  const title = titleOf(row);
  const isHeader = title !== null;
  const text = title ?? kind.textOf(row);
  const [isEditing, setEditing] = useState(text === '');

  // Emptied text removes the row, and unchanged text just closes the field. If an edited row reads
  // as nothing, the old row stays; a new row that reads as nothing is replaced by nothing and so
  // disappears.
  const finish = async (typed: string) => {
    const next = typed.trim();
    if (next === '') return onReplace([]);
    if (next !== text) {
      const read = text === '' ? kind.readLines : kind.readEdited; // a new row may be a pasted list
      const changed = isHeader ? [withTitle(row, next)] : await read(next);
      if (changed.length > 0 || text === '') onReplace(changed);
    }
    setEditing(false);
  };
  const edit = async () => {
    // Headers, and kinds that aren't holding, open at once. The others wait for isFree and stay
    // closed if it answers false.
    if (isHeader || !kind.isHolding || (await isFree())) setEditing(true);
  };

  const { texts } = kind;
  const editText = t(isHeader ? 'recipeUpload:RECIPE_HEADER_EDIT' : texts.edit);
  if (isEditing) {
    return (
      <RowFrame isUnder={isUnder}>
        <EditField
          error={text === '' ? error : undefined}
          isHolding={kind.isHolding}
          label={
            isHeader && !title
              ? t('recipeUpload:RECIPE_INGRDIENT_SECTION')
              : (!isHeader && kind.label?.(number)) || editText
          }
          onDone={finish}
          placeholder={t(isHeader ? 'recipeUpload:INGREDIENT_GROUP_PLACEHOLDER' : texts.one)}
          text={text}
        />
      </RowFrame>
    );
  }
  return (
    <RowFrame isUnder={isUnder}>
      <Touchable
        aria-label={`${editText}: ${text}`}
        onPress={() => void edit()}
        style={styles.text}>
        <RowText kind={kind} number={number} row={row} />
      </Touchable>
      <RowMenu
        edit={editText}
        onEdit={() => void edit()}
        onRemove={() => onReplace([])}
        remove={t(isHeader ? 'recipeUpload:RECIPE_HEADER_DELETE' : texts.remove)}
      />
    </RowFrame>
  );
}

/**
 * Gives back a copy, so the row that was passed in isn't changed. A row that isn't an object can't
 * carry a section and is returned as it is.
 */
const withTitle = <Row extends AnyRow>(row: Row, section: string): Row =>
  typeof row === 'object' ? { ...row, section } : row;

const styles = StyleSheet.create({
  text: { flex: 1, justifyContent: 'center', gap: 2, paddingVertical: 8 },
  label: { ...textStyles.small, color: coralWords, fontFamily: fonts.lato.bold },
  quiet: { color: colors.gray_11 },
  title: textStyles.title,
});
