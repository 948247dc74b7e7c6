/*
 * Describes cooking steps to the shared rows editor: it reads the `instructions` field of the form
 * and hands its rows, its error and this kind of row to `RowsEditor`. A row is either a plain
 * string, which is a step, or an object such as the header with a `section`. The functions below
 * therefore look at the row's type before they use it as text.
 */
import { StyleSheet } from 'react-native';

import { Text } from '@/components/controls/Text';
import { useTranslation } from '@/i18n';
import { colors, textStyles } from '@/theme';
import { validateInstructions } from '@/utils/formRules';
import { parseRawInstructions, type InstructionRow } from '@/utils/recipeInstructions';

import type { RowsKind } from './rows';
import { RowsEditor } from './RowsEditor';
import { useRecipeField } from './useRecipeField';

/** The cooking steps. */
export function Step3({ showsHints }: { showsHints: boolean }) {
  const { t } = useTranslation();
  const { value, change, error } = useRecipeField('instructions', validateInstructions);
  const kind: RowsKind<InstructionRow> = {
    name: 'steps',
    texts: {
      title: 'recipeUpload:RECIPE_STEPS_TITLE',
      hint: 'recipeUpload:RECIPE_STEPS_HEADER_TIP',
      placeholder: 'recipeUpload:RECIPE_STEP_PLACEHOLDER',
      one: 'recipeUpload:RECIPE_INPUT_PLACEHOLDER',
      add: 'recipeUpload:RECIPE_ADD_STEP',
      edit: 'recipeUpload:RECIPE_EDIT_STEP',
      remove: 'recipeUpload:RECIPE_STEP_DELETE',
      headerHint: 'recipeUpload:STEP_HEADER_TOOLTIP_2',
      demo: 'recipeUpload:STEPS_DEMO_TEXT',
    },
    sample: <Text style={styles.sample}>{t('recipeUpload:RECIPE_STEP_INACTIVE_PLACEHOLDER')}</Text>,
    makeHeader: () => ({ section: '' }),
    newRow: '',
    isHolding: false,
    readLines: parseRawInstructions,
    // An edited text stays one row, even if it has several lines, while `readLines` sends its text
    // through the parser.
    readEdited: (text) => [text],
    // A header has no step text, so it gives an empty string instead of failing.
    textOf: (row) => (typeof row === 'string' ? row : ''),
    renderRow: (row) => <Text style={textStyles.reading}>{typeof row === 'string' && row}</Text>,
    label: (number) => `${t('recipeUpload:RECIPE_STEP_TITLE')} ${number}`,
  };
  return (
    <RowsEditor error={error} kind={kind} onChange={change} rows={value} showsHints={showsHints} />
  );
}

const styles = StyleSheet.create({ sample: { ...textStyles.text, color: colors.gray_11 } });
