/*
 * Supplies the pieces of a grocery list sorted by category: the title of a category, the row of an
 * item, and placeholders for both. None of them keeps state: a press reports the item's id to the
 * caller, and the row looks different only after a changed item comes back. The pieces share one
 * stylesheet, so the placeholders can use the measurements of what they stand for.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { IconButton } from '@/components/controls/IconButton';
import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { RowPlaceholders } from '@/components/states/Placeholders';
import type { Grocery } from '@/hooks/api/groceryList';
import { useTranslation } from '@/i18n';
import type { Ingredient } from '@/models/records';
import { colors, styling, textStyles } from '@/theme';

interface CategoryItemProps {
  /**
   * Limited to the fields used here, so a caller can also show items that aren't complete Grocery
   * records.
   */
  item: Pick<Grocery, 'id' | 'is_checked' | 'description' | 'recipe'> & {
    ingredient: Pick<Ingredient, 'name'>;
  };
  /** Without these two the row is read-only. */
  onToggle?: (id: number, isChecked: boolean) => void;
  /**
   * Independent of onToggle: if one of the two is missing, just its own control disappears.
   */
  onDelete?: (id: number) => void;
}

/**
 * A grocery item. The whole row toggles it: in a shop, one hand is free and nobody looks closely.
 */
export function CategoryItem({ item, onToggle, onDelete }: CategoryItemProps) {
  const { t } = useTranslation();
  const { id, ingredient, description, recipe } = item;
  // Without onToggle the row counts as unchecked whatever is_checked says, so a read-only list
  // strikes out no names. Boolean turns the undefined that && then leaves into false.
  const isChecked = Boolean(onToggle && item.is_checked);
  // Made beforehand because it goes either into the checkbox or straight into the row. The
  // recipe's name is nested in the same Text and so wraps along with the ingredient, as in "Flour
  // (Pancakes)".
  const label = (
    <View style={styles.label}>
      <Text style={[styles.name, isChecked && styles.checked]}>
        {ingredient.name}
        {recipe?.recipename ? <Text style={styles.recipe}>{` (${recipe.recipename})`}</Text> : null}
      </Text>
      {description ? <Text style={styles.amount}>{description}</Text> : null}
    </View>
  );
  // The trash button lies beside the Touchable and not inside it, so deleting doesn't toggle as
  // well. onToggle receives the wanted state, not the present one: a checked item reports false.
  // The trash label includes the ingredient, as a screen reader would otherwise say the same word
  // on every row.
  return (
    <View style={styles.row}>
      {onToggle ? (
        <Touchable
          aria-checked={isChecked}
          aria-label={ingredient.name}
          onPress={() => onToggle(id, !isChecked)}
          role="checkbox"
          style={styles.check}>
          <Icon
            color={isChecked ? colors.green_3 : colors.gray_11}
            name={isChecked ? 'check-box' : 'check-box-outline-blank'}
            set="material"
            size={30}
          />
          {label}
        </Touchable>
      ) : (
        label
      )}
      {onDelete && (
        <IconButton
          color={colors.gray_13}
          edge="right"
          icon={{ set: 'fontAwesome', name: 'trash' }}
          label={`${t('general:GENERAL_DELETE')}: ${ingredient.name}`}
          onPress={() => onDelete(id)}
        />
      )}
    </View>
  );
}

interface CategoryTitleProps {
  icon?: string | null | undefined;
  /**
   * If empty, no heading is announced, but the paddings of 24 above and 8 below remain.
   */
  title: string;
}

/** The title of a category. Without a name it only separates the items. */
export const CategoryTitle = ({ icon, title }: CategoryTitleProps) => (
  <View style={styles.heading}>
    {icon ? <Picture fit="contain" source={icon} style={styles.icon} /> : null}
    {title ? (
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
    ) : null}
  </View>
);

/** Stands for a category and its items. */
export const CategoryPlaceholders = ({ isReadOnly = false }) => (
  <RowPlaceholders
    heading={[styles.heading, styles.withIcon]}
    picture={!isReadOnly && styles.box}
  />
);

/**
 * The height of withIcon is 24 + 45 + 8 = 77, the top padding, picture and bottom padding of a
 * real heading, so it has to change together with heading and icon. React Native counts padding as
 * part of a height. The box matches the checkbox icon of size 30; CategoryPlaceholders drops it
 * when read-only, because such rows have no checkbox.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 60,
    marginHorizontal: styling.margin,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.gray_7,
  },
  check: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 14, alignSelf: 'stretch' },
  label: { flex: 1, gap: 2, paddingVertical: 8 },
  name: { ...textStyles.title, color: colors.black_1 },
  checked: { color: colors.gray_11, textDecorationLine: 'line-through' },
  recipe: { ...textStyles.text, color: colors.gray_11 },
  amount: { ...textStyles.reading, color: colors.gray_2 },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: styling.gap,
    paddingHorizontal: styling.margin,
    paddingTop: 24,
    paddingBottom: 8,
  },
  withIcon: { height: 24 + 45 + 8 },
  box: { width: 30, height: 30 },
  icon: { width: 45, height: 45, backgroundColor: colors.transparent },
  title: { ...textStyles.heading, flex: 1, color: colors.black_1 },
});
