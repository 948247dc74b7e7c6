/*
 * Sets up the generic row editor for ingredients: how text becomes rows, how a row becomes text
 * again, and how it is drawn. The rows live in the form field `ingredients`, whose value, change
 * handler and error are passed straight to the editor. Parsing depends on a list of known units,
 * so the reader is built with the units that are current at each render.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/controls/Text';
import { useIngredientUnit } from '@/hooks/api/tags';
import { useTranslation } from '@/i18n';
import { colors, fonts, styling, textStyles } from '@/theme';
import { validateIngredients } from '@/utils/formRules';
import { decimalToFraction } from '@/utils/quantities';
import {
  ingredientHeader,
  parseRawIngredients,
  type IngredientRow,
} from '@/utils/recipeIngredients';

import type { RowsKind } from './rows';
import { RowsEditor } from './RowsEditor';
import { useRecipeField } from './useRecipeField';

/**
 * Looked up by the current language, so a further language needs its own list. The names serve as
 * React keys and must differ within a list.
 */
const samples = {
  en: [
    ['Shrimp', '500 g'],
    ['Sesame Oil', '1 tsp'],
    ['Scallop', '8 pcs'],
    ['Salt', '1 tsp'],
    ['Soy Sauce', '1 tbsp'],
  ],
  id: [
    ['Udang', '250 g'],
    ['Minyak Goreng', '3 sdm'],
    ['Bakso', '5 Buah'],
    ['Nasi', '2 piring'],
    ['Kecap', '1 sdm'],
  ],
};

/**
 * Used until the server's units have loaded, and offline. Without them "500 g rice" would be read
 * as "g rice".
 */
const commonUnits = 'g kg ml l tsp tbsp cup cups pcs clove cloves sdm sdt siung butir'.split(' ');

/** The ingredients. */
export function Step2({ showsHints }: { showsHints: boolean }) {
  const { language } = useTranslation();
  const { storedUnits } = useIngredientUnit();
  const { value, change, error } = useRecipeField('ingredients', validateIngredients);
  // An empty list counts as not loaded, so the common units step in.
  const units = storedUnits.length > 0 ? storedUnits : commonUnits;
  const readLines = (text: string) => parseRawIngredients(text, units);
  // A new object with each render. Effects in the editor should depend on plain values taken from
  // it, such as the name, and not on the object.
  const kind: RowsKind<IngredientRow> = {
    name: 'ingredients',
    texts: {
      title: 'recipeUpload:RECIPE_INGREDIENTS_TITLE',
      hint: 'recipeUpload:RECIPE_INGREDIENTS_HEADER_TIP',
      placeholder: 'recipeUpload:RECIPE_INGREDIENTS_PLACEHOLDER',
      one: 'recipeUpload:RECIPE_ADD_INGREDIENT',
      add: 'recipeUpload:RECIPE_INGREDIENTS_ADD',
      edit: 'recipeUpload:RECIPE_INGREDIENTS_EDIT',
      remove: 'recipeUpload:RECIPE_INGREDIENT_DELETE',
      headerHint: 'recipeUpload:INGREDIENT_HEADER_TOOLTIP_2',
      demo: 'recipeUpload:INGREDIENT_DEMO_TEXT',
    },
    sample: (
      <>
        {samples[language].map(([name, amount]) => (
          <View key={name} style={styles.sample}>
            <Text style={styles.faint}>{name}</Text>
            <Text style={styles.faint}>{amount}</Text>
          </View>
        ))}
      </>
    ),
    // A header starts without a title, for the user to fill in.
    makeHeader: () => ingredientHeader(''),
    isHolding: true,
    readLines,
    readEdited: readLines,
    textOf,
    renderRow: (row) => <Ingredient row={row} />,
  };
  return (
    <RowsEditor error={error} kind={kind} onChange={change} rows={value} showsHints={showsHints} />
  );
}

/**
 * Puts the parts in the order in which they are typed: 500, g, Shrimp and peeled give "500 g
 * Shrimp (peeled)". Missing parts are dropped without leaving double spaces. `readEdited` is the
 * same parser as for new text, so this format has to stay readable to it.
 */
function textOf(row: IngredientRow) {
  // A header row has no `name`, which is what tells the two kinds of row apart.
  if (!('name' in row)) return '';
  const { quantity, serving, name, comment } = row;
  return [quantity, serving, name, comment && `(${comment})`].filter(Boolean).join(' ');
}

function Ingredient({ row }: { row: IngredientRow }) {
  if (!('name' in row)) return null;
  const { quantity, serving, name, comment } = row;
  // A quantity such as "0.5" is a number and goes to `decimalToFraction`; "2-3" is not and is
  // shown as it was written. An empty string takes the first path, since Number('') is 0.
  const amount = Number.isNaN(Number(quantity)) ? quantity : decimalToFraction(quantity);
  return (
    <View style={styles.row}>
      <Text style={styles.name}>
        {name}
        {comment ? <Text style={styles.comment}> ({comment})</Text> : null}
      </Text>
      <Text style={styles.amount}>{[amount, serving].filter(Boolean).join(' ').trim()}</Text>
    </View>
  );
}

/**
 * The amount takes at most half the width, and the name fills the rest.
 */
const styles = StyleSheet.create({
  sample: { flexDirection: 'row', justifyContent: 'space-between', paddingVertical: 2 },
  faint: { ...textStyles.reading, color: colors.gray_11 },
  row: { flexDirection: 'row', gap: styling.gap },
  name: { ...textStyles.reading, flex: 1, minWidth: 0 }, // a long word breaks
  comment: { ...textStyles.text, color: colors.gray_11 },
  amount: {
    ...textStyles.reading,
    maxWidth: '50%',
    fontFamily: fonts.lato.bold,
    textAlign: 'right',
  },
});
