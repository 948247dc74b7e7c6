/*
 * Covers the grocery list with a search field, the recently added ingredients, and a floating
 * panel of results. What is typed goes into `text` at once and into `query` after a pause, and the
 * query drives the search. A tap on a recent item or a result takes the same path through `add`,
 * and the id of the new item comes back to the parent through `onAdded`. Closing is left to the
 * parent too; this component only asks for it.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { IconButton } from '@/components/controls/IconButton';
import { InputField } from '@/components/controls/InputField';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { useIngredientsSearchQuery, type NewGrocery } from '@/hooks/api/groceryList';
import { useDebouncedValue } from '@/hooks/useDebouncedValue';
import { useSystemBack } from '@/hooks/useSystemBack';
import { useTranslation } from '@/i18n';
import { dismissKeyboard } from '@/platform/keyboard';
import { logAnalytics } from '@/services/analytics';
import { colors, floating, radii, styling, textStyles } from '@/theme';

interface IngredientSearchProps {
  /**
   * The parent closes the search and scrolls to the new row with this id, so it has to be the id
   * of the list item and not of the ingredient.
   */
  onAdded: (id: number) => void;
  /**
   * Called by the system's back action, and by the cross when the field is already empty.
   */
  onClose: () => void;
}

const PAUSE = 500; // ms without typing before the search starts

/** Adds an ingredient to the list. The search stays open if that fails. */
export function IngredientSearch({ onAdded, onClose }: IngredientSearchProps) {
  const { t } = useTranslation();
  const [text, setText] = useState('');
  // Trimming comes before the delay, so a space typed at the end leaves the value unchanged and
  // gives no new query. `?? ''` keeps `query` a string when there is no delayed value.
  const query = useDebouncedValue(text.trim(), PAUSE) ?? '';
  const search = useIngredientsSearchQuery(query, onAdded);
  // Back closes the search even with text in the field, whereas the cross clears the text first
  // and closes only on a second press.
  useSystemBack(onClose);

  // Nothing waits for the promise, as success is reported through the `onAdded` given to the hook.
  // Rows and chips are disabled while `isAdding` is set, so a second tap does not add an item
  // twice.
  const add = (item: NewGrocery) => {
    logAnalytics('vm_grocery_add');
    void search.onAddIngredient(item);
  };
  // The results need both values. `text` hides them the moment the field is cleared, although
  // `query` keeps its old value for another 500 ms. `query` keeps them away before the first
  // search: after typing "sa" it is still empty for the first 500 ms. While loading the panel is
  // absent; once that is over it shows either the matches or one line saying that there are none
  // or that the search failed. `keyboardShouldPersistTaps` lets the first tap reach a row while
  // the keyboard is up, where it would otherwise only close the keyboard.
  return (
    <View style={styles.page}>
      <InputField
        autoCorrect={false}
        autoFocus
        containerStyle={styles.field}
        leftIcon={
          <Icon color={colors.gray_11} name="search" set="material" size={20} style={styles.icon} />
        }
        onChangeText={setText}
        placeholder="Add Ingredients to your list"
        rightIcon={
          <IconButton
            icon={{ set: 'material', name: 'close' }}
            label={t(text ? 'general:GENERAL_CLEAR' : 'general:GENERAL_CLOSE')}
            onPress={() => (text ? setText('') : onClose())}
            size={20}
          />
        }
        value={text}
      />
      <ScrollView keyboardShouldPersistTaps="handled">
        {search.recentlyAdded.length > 0 && (
          <Text role="heading" style={styles.title}>
            Recently Added
          </Text>
        )}
        <View style={styles.chips}>
          {search.recentlyAdded.map(({ id, ingredient, category }) => (
            <Touchable
              disabled={search.isAdding}
              key={id}
              onPress={() => add({ ingredient, category })}
              style={styles.touch}>
              <Text numberOfLines={1} style={styles.chip}>
                {ingredient.name}
              </Text>
            </Touchable>
          ))}
        </View>
      </ScrollView>
      {text && query && search.state !== 'loading' ? (
        <ScrollView
          key={query} // scrolls new results to the top
          keyboardShouldPersistTaps="handled"
          onScrollBeginDrag={() => dismissKeyboard()}
          style={styles.results}>
          {search.state !== 'filled' && (
            <Text style={styles.none}>
              {t(search.state === 'empty' ? 'search:SEARCH_EMPTY' : 'general:GENERAL_API_ERROR')}
            </Text>
          )}
          {search.searchedIngredients.map((ingredient) => (
            <Touchable
              disabled={search.isAdding}
              key={ingredient.id}
              onPress={() => add({ ingredient, category: ingredient.category })}
              style={styles.result}>
              <Text style={styles.name}>{ingredient.name}</Text>
            </Touchable>
          ))}
        </ScrollView>
      ) : null}
    </View>
  );
}

/**
 * `page` fills its parent and hides the list behind it. `results` is placed absolutely, so it lies
 * over the recent items without pushing them down; its `top` of 72 has to clear the field and the
 * margin above it.
 */
const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, backgroundColor: colors.white },
  field: { marginTop: 16, marginHorizontal: styling.margin },
  icon: { marginLeft: 14 },
  title: { ...textStyles.title, marginTop: 24, marginHorizontal: styling.margin },
  chips: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: 8,
    paddingHorizontal: styling.margin,
    paddingVertical: 8,
  },
  touch: { justifyContent: 'center', minHeight: styling.touch, maxWidth: '100%' },
  chip: {
    ...textStyles.reading,
    paddingHorizontal: 14,
    paddingVertical: 6,
    borderRadius: radii.panel,
    overflow: 'hidden',
    backgroundColor: colors.green_6,
    color: colors.black_1,
  },
  results: {
    ...floating,
    position: 'absolute',
    top: 72,
    left: styling.margin,
    right: styling.margin,
    maxHeight: 300,
    borderRadius: radii.card,
  },
  result: {
    justifyContent: 'center',
    minHeight: 46, // the last one in sight is cut in its middle, which shows that more follow
    paddingHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.gray_7,
  },
  name: textStyles.reading,
  none: { ...textStyles.text, padding: 16, color: colors.gray_2 },
});
