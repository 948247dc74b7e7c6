/*
 * Finds the item that was added by comparing the rows with those of an earlier render, and keeps
 * it in state until `RemovableRows` reports a place for it. Only then can the strip scroll there.
 * Without rows a hint stands in the line.
 */
import { useRef, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { Text } from '@/components/controls/Text';
import { RemovableRows } from '@/components/states/RemovableRows';
import { useTranslation } from '@/i18n';
import { colors, styling, textStyles } from '@/theme';

interface ChosenStripProps<Row> {
  rows: Row[];
  renderRow: (row: Row) => ReactNode;
  height?: number; // of a row
  testID?: string;
}

/**
 * The chosen items, in one line above the choices. Its height is reserved from the start, so that
 * the choices don't move. It scrolls to a new item.
 */
export function ChosenStrip<Row extends { id: string | number }>({
  rows,
  renderRow,
  height = styling.touch,
  testID,
}: ChosenStripProps<Row>) {
  const { t } = useTranslation();
  const strip = useRef<ScrollView>(null);
  // Starts as the first rows, so items chosen before the strip appears don't count as new.
  const [before, setBefore] = useState(rows);
  const [newest, setNewest] = useState<Row>();
  // Setting state while rendering makes React render again at once. `before` then has the new
  // length, which ends the loop. From ids 1, 2 to 1, 2, 3 the newest is 3. After a removal `find`
  // gives undefined, so nothing scrolls.
  if (rows.length !== before.length) {
    setBefore(rows);
    setNewest(rows.find(({ id }) => !before.some((row) => row.id === id)));
  }
  return (
    <ScrollView
      contentContainerStyle={[styles.content, { minHeight: height }]}
      horizontal
      keyboardShouldPersistTaps="handled"
      ref={strip}
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      testID={testID}>
      <RemovableRows
        isHorizontal
        onPlace={(row, x) => {
          if (row.id === newest?.id) strip.current?.scrollTo({ x });
        }}
        renderRow={renderRow}
        rows={rows}
      />
      {rows.length === 0 && <Text style={styles.hint}>{t('general:GENERAL_CHOSEN_HINT')}</Text>}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0, backgroundColor: colors.white },
  content: { alignItems: 'center', paddingHorizontal: styling.margin },
  hint: { ...textStyles.text, color: colors.gray_2 },
});
