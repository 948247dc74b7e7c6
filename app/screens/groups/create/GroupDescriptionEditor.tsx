/*
 * Edits a description as a list of lines, in one of three forms. Without lines there is a large
 * field whose text is split into lines when it is entered. With lines, each can be edited or
 * removed and new ones added, and from two lines on the user can switch to sorting. `useEntries`
 * holds the lines with a key for each and reports changes through `onChange`, while `onDescribing`
 * tells the parent about text that isn't a line yet.
 */
import { Suspense, use } from 'react';
import { StyleSheet, View } from 'react-native';

import { DescItemText } from '@/components/chat/DescItemText';
import { Button } from '@/components/controls/Button';
import { Text } from '@/components/controls/Text';
import { SortableRows } from '@/components/sorting/SortableRows';
import { EntryField } from '@/components/typing/EntryField';
import { RowFrame } from '@/components/typing/RowFrame';
import { useEntries, type Entry } from '@/components/typing/useEntries';
import { WizardPage } from '@/components/typing/wizardPage';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { useTranslation } from '@/i18n';
import { colors, fonts, styling, textStyles } from '@/theme';
import { parseRawInstructions } from '@/utils/recipeInstructions';

import { DescriptionItem } from './DescriptionItem';

interface GroupDescriptionEditorProps {
  description: string[]; // the initial value
  onChange: (lines: string[]) => void;
  isDescribing: boolean; // text was typed, but not added yet
  onDescribing: (isDescribing: boolean) => void;
}

/** Edits a description as numbered lines, which can be reordered. Splits a pasted text. */
export function GroupDescriptionEditor(props: GroupDescriptionEditorProps) {
  const { description, onChange, isDescribing, onDescribing } = props;
  const { t } = useTranslation();
  // The scroll view around the form, or null before it has mounted. It is passed on to
  // `SortableRows`.
  const { page } = use(WizardPage);
  // The keys, not the indices, identify the lines. A line therefore keeps its state, such as being
  // open for editing, when another one before it is removed.
  const { entries, append, replace, sort } = useEntries(description, onChange);
  const sorting = useVisibilityToggle();
  // Needs two lines even if the toggle is on, since a single one has no order to change.
  const isSorting = sorting.isVisible && entries.length > 1;
  // Shows the title as soon as something is typed, because the placeholder that said the same
  // disappears then. Until then the title is only transparent and keeps its space, so nothing
  // jumps.
  const isBegun = isDescribing || entries.length > 0;
  const enter = (text: string) => {
    // Comes first and in any case: the text is no longer waiting, whether or not it yields lines.
    onDescribing(false);
    const lines = parseRawInstructions(text);
    // Text without any usable line adds nothing, so the large field stays. Otherwise the first
    // line replaces it with the list.
    if (lines.length > 0) append(lines);
  };
  // Draws a line without any controls. Both the sortable rows and their fallback use it, so the
  // lines look the same before and after `SortableRows` is ready.
  const renderEntry = ({ row }: Entry<string>, index: number) => (
    <View style={styles.row}>
      <DescItemText index={index} withNumber>
        <Text>{row}</Text>
      </DescItemText>
    </View>
  );
  return (
    <View testID="group_description">
      <View style={styles.top}>
        <Text aria-hidden={!isBegun} style={[styles.title, !isBegun && styles.hidden]}>
          {t('createGroup:DESCRIPTION')}
        </Text>
        {entries.length > 1 && (
          <Button
            icon={{ set: 'material', name: 'swap-vert' }}
            onPress={sorting.onToggleVisibility}
            title={t(isSorting ? 'general:GENERAL_DONE' : 'recipeUpload:RECIPE_INGREDIENT_REORDER')}
            variant="link"
          />
        )}
      </View>
      {isSorting ? (
        <>
          <Text style={styles.hint}>{t('recipeUpload:RECIPE_INGREDIENT_TIP_REORDER')}</Text>
          <Suspense
            fallback={entries.map((entry, index) => (
              <RowFrame key={entry.key}>
                <View style={styles.handle} />
                {renderEntry(entry, index)}
              </RowFrame>
            ))}>
            <SortableRows
              items={entries}
              keyOf={({ key }) => key}
              onSort={sort}
              page={page}
              renderRow={(entry, { index, isHeld, handle }) => (
                <RowFrame isHeld={isHeld}>
                  <View testID="drag_handle">{handle}</View>
                  {renderEntry(entry, index)}
                </RowFrame>
              )}
            />
          </Suspense>
        </>
      ) : (
        entries.map(({ key, row }, index) => (
          <DescriptionItem
            index={index}
            item={row}
            key={key}
            onChange={(text) => replace(key, text === '' ? [] : [text])}
          />
        ))
      )}
      {entries.length === 0 && (
        <EntryField
          isLarge
          label={t('createGroup:DESCRIPTION')}
          onEnter={enter}
          onType={(text) => onDescribing(text.trim() !== '')}
          placeholder={t('createGroup:GROUP_DESCRIPTION_PLACEHOLDER')}
        />
      )}
      {entries.length > 0 && !isSorting && (
        <Button
          onPress={() => append([''])}
          style={styles.add}
          title={`+ ${t('submission:ADD_MORE')}`}
          variant="soft"
        />
      )}
    </View>
  );
}

/**
 * `handle` reserves the width of the drag handle in the fallback, so the text doesn't shift when
 * the real handles appear. `add` belongs to the button that appends an empty line, which
 * `DescriptionItem` opens for editing at once.
 */
const styles = StyleSheet.create({
  top: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    minHeight: styling.touch, // reserved for the button that appears with the second line
  },
  title: { ...textStyles.small, marginBottom: 6, fontFamily: fonts.lato.bold },
  hidden: { opacity: 0 },
  hint: { ...textStyles.text, marginBottom: 8, color: colors.gray_2 },
  row: { flex: 1, paddingVertical: 12 },
  handle: { width: styling.touch },
  add: { marginTop: styling.gap },
});
