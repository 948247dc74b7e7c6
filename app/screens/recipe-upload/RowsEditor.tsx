/*
 * Edits an ordered list whose `kind` supplies the parsing, the texts and the drawing of a row, so
 * that the same editor serves different lists. `useEntries` holds the rows under stable keys and
 * reports changes through `onChange`. The screen has three states: a large field while the list is
 * empty, the rows with buttons to add more, and a sorting view that replaces both. Typed text goes
 * through `kind.readLines`, which may turn one entry into several rows.
 */
import { use, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { IconButton } from '@/components/controls/IconButton';
import { Text } from '@/components/controls/Text';
import { HintBubble } from '@/components/overlay/HintBubble';
import { EntryField } from '@/components/typing/EntryField';
import { useEntries } from '@/components/typing/useEntries';
import { WizardPage } from '@/components/typing/wizardPage';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { useTranslation } from '@/i18n';
import { mixpanel } from '@/services/analytics';
import { colors, styling, textStyles } from '@/theme';
import { genRanHex } from '@/utils/numbers';

import { DemoPopup } from './DemoPopup';
import { EditorRow } from './EditorRow';
import { numberingOf, titleOf, type AnyRow, type RowsKind } from './rows';
import { RowsToSort } from './RowsToSort';
import { StepHeading } from './StepHeading';

interface RowsEditorProps<Row extends AnyRow> {
  kind: RowsKind<Row>;
  rows: Row[]; // initial rows; later changes go through `onChange`
  onChange: (rows: Row[]) => void;
  /**
   * Handled as a text key: it is translated for display and compared with the key of the header
   * error below.
   */
  error: string | undefined;
  /**
   * The wizard passes false when a recipe is being edited.
   */
  showsHints: boolean;
}

/** A list of rows and headers: pasted whole or typed one by one, changed, and dragged into order. */
export function RowsEditor<Row extends AnyRow>({
  kind,
  rows,
  onChange,
  error,
  showsHints,
}: RowsEditorProps<Row>) {
  const { t, translate } = useTranslation();
  const { isShown, typedTexts } = use(WizardPage);
  const { texts } = kind;
  const { entries, append, replace, sort } = useEntries(rows, onChange);

  const [adding, setAdding] = useState<string>(); // another key with each press on "Add"
  const isAdding = adding !== undefined;
  // Text without readable lines appends nothing, yet its field closes all the same.
  const enter = async (text: string) => {
    const added = await kind.readLines(text);
    if (added.length > 0) append(added);
    // If field A is entered and "Add" opens field B while A is still being read, `open` is B and
    // `adding` is A, so B stays.
    setAdding((open) => (open === adding ? undefined : open)); // the next field may be open already
  };
  // A kind with a `newRow` gets that row at once; otherwise a field opens. The fresh key makes
  // React mount a new, empty field even if one is open already.
  const add = () => (kind.newRow === undefined ? setAdding(genRanHex(8)) : append([kind.newRow]));

  // Awaits the commits of the open texts in the whole wizard, not just in this list, before the
  // header is appended.
  const addHeader = async () => {
    // An ingredient that is still in its field would come below the header.
    await Promise.all([...typedTexts].map(({ isOpen, commit }) => isOpen() && commit()));
    append([kind.makeHeader()]);
  };

  const demo = useVisibilityToggle();
  const sorting = useVisibilityToggle();
  // A single row cannot be sorted, so the sorting view needs at least two, whatever the toggle
  // says.
  const isSorting = sorting.isVisible && entries.length > 1;
  const event = kind.name === 'ingredients' ? 'ingredient_popup_view' : 'steps_popup_view';
  // Counts a view whenever the list comes into sight: at first, after sorting, and on return from
  // the last step of the wizard.
  useEffect(() => {
    if (isShown && !isSorting) mixpanel.track(event);
  }, [event, isShown, isSorting]);

  // `titleOf` gives null for a plain row, and an empty title is falsy too, so a header counts from
  // the moment it has a title.
  const firstHeader = entries.find(({ row }) => titleOf(row))?.key;
  const hintsHeader = useHeaderHint(showsHints && firstHeader !== undefined);
  const message = error && translate(error);
  const sortButton = (
    <Button
      icon={{ set: 'material', name: 'swap-vert' }}
      onPress={sorting.onToggleVisibility}
      title={t(isSorting ? 'general:GENERAL_DONE' : 'recipeUpload:RECIPE_INGREDIENT_REORDER')}
      variant="link"
    />
  );

  // Has to stay below the hooks, which must run in the same order in both views.
  if (isSorting) {
    return (
      <View>
        <StepHeading
          aside={sortButton}
          hint={t('recipeUpload:RECIPE_INGREDIENT_TIP_REORDER')}
          title={t(texts.title)}
        />
        <RowsToSort entries={entries} kind={kind} onSort={sort} />
      </View>
    );
  }
  // Parallel to `entries` and computed anew with each render, so the numbers follow when rows are
  // added, removed or sorted.
  const numbering = numberingOf(entries);
  return (
    <View testID={kind.name}>
      <StepHeading
        aside={entries.length > 1 && sortButton}
        hint={t(entries.length > 0 ? 'recipeUpload:RECIPE_INGREDIENT_TIP_EDIT' : texts.hint)}
        info={
          <IconButton
            color={colors.gray_11}
            icon={{ set: 'material', name: 'info-outline' }}
            label={t(texts.demo)}
            onPress={() => demo.onToggleVisibility(true)}
            size={20}
          />
        }
        title={t(texts.title)}
      />
      {entries.map(({ key, row }, index) => (
        <View key={key}>
          <EditorRow
            error={
              titleOf(row) === null ? message : error && t('recipeUpload:RECIPE_SECTION_ERROR')
            }
            isUnder={numbering[index]?.isUnder ?? false}
            kind={kind}
            number={numbering[index]?.number ?? 1}
            onReplace={(next) => replace(key, next)}
            row={row}
          />
          {key === firstHeader && hintsHeader.isVisible && (
            <HintBubble
              onPress={hintsHeader.hide}
              pointsTo="below"
              style={styles.hint}
              title={t(texts.headerHint)}
            />
          )}
        </View>
      ))}
      {(entries.length === 0 || isAdding) && (
        <View style={isAdding && styles.add}>
          <EntryField
            autoFocus={isAdding}
            isLarge={!isAdding}
            isWrong={Boolean(error)}
            key={adding}
            label={t(isAdding ? texts.add : texts.title)}
            onEnter={enter}
            placeholder={t(isAdding ? texts.one : texts.placeholder)}
            sample={isAdding ? undefined : kind.sample}
          />
        </View>
      )}
      {entries.length > 0 && (
        <View style={styles.buttons}>
          <Button
            onPress={() => void addHeader()}
            style={styles.button}
            title={`+ ${t('recipeUpload:RECIPE_INGRDIENT_SECTION')}`}
            variant="soft"
          />
          <Button onPress={add} style={styles.button} title={`+ ${t(texts.add)}`} variant="soft" />
        </View>
      )}
      {message && error !== 'recipeUpload:RECIPE_SECTION_ERROR' && (
        <Text aria-live="polite" style={styles.error}>
          {message}
        </Text>
      )}
      <DemoPopup
        isVisible={demo.isVisible}
        onClose={demo.onToggleVisibility}
        picture={kind.name}
        text={texts.demo}
      />
    </View>
  );
}

/**
 * Together these show the hint from 1000 ms to 4000 ms after it falls due.
 */
const HINT_DELAY = 1000; // ms
const HINT_TIME = 3000;

/** After the first header is added, a hint explains it for a moment. */
function useHeaderHint(isDue: boolean) {
  // Moves in one direction only. Once it is over, by time or by a press, the hint does not return
  // while the editor stays mounted.
  const [stage, setStage] = useState<'waiting' | 'shown' | 'over'>('waiting');
  useEffect(() => {
    if (!isDue || stage === 'over') return undefined;
    const timer =
      stage === 'waiting'
        ? setTimeout(() => setStage('shown'), HINT_DELAY)
        : setTimeout(() => setStage('over'), HINT_TIME);
    // Runs when the stage or `isDue` changes, so a hint that was pressed away leaves no timer
    // behind. If the header disappears during the wait, the wait starts from zero the next time.
    return () => clearTimeout(timer);
  }, [isDue, stage]);
  // `isDue` is tested again here, so the hint vanishes at once when its header does.
  return { isVisible: isDue && stage === 'shown', hide: () => setStage('over') };
}

const styles = StyleSheet.create({
  hint: { bottom: 60 },
  add: { marginTop: styling.gap },
  buttons: { flexDirection: 'row', gap: styling.gap, marginTop: styling.gap },
  button: { flex: 1, paddingHorizontal: 8 },
  error: { ...textStyles.small, marginTop: 6, color: colors.red_17 },
});
