/*
 * Draws one row for the recipe a story belongs to, with a second press target once a recipe is
 * set. The component keeps no choice of its own: recipe comes in as a prop, and presses go back
 * out through onPress and onClear. The name is taken from the draft when it has one, and otherwise
 * fetched by id in RecipeName. A one-time hint, governed by useOneTimeHint, shares the row.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { IconButton } from '@/components/controls/IconButton';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { HintBubble } from '@/components/overlay/HintBubble';
import { HAS_SEEN_TAG_RECIPE_TOOLTIP } from '@/config/storageKeys';
import { useRecipeDataQuery } from '@/hooks/api/recipes';
import { useOneTimeHint } from '@/hooks/useOneTimeHint';
import { useTranslation } from '@/i18n';
import type { CookingStoryDraft } from '@/models/forms';
import { colors, fonts, styling, textStyles } from '@/theme';

interface TagRecipeProps {
  recipe: CookingStoryDraft['recipe'];
  onPress: () => void;
  onClear: () => void;
}

/** The recipe that a story was cooked from, and the way to choose it. */
export function TagRecipe({ recipe, onPress, onClear }: TagRecipeProps) {
  const { t } = useTranslation();
  const hint = useOneTimeHint(HAS_SEEN_TAG_RECIPE_TOOLTIP);
  // Using the row counts as having understood the hint, so it is hidden before the caller's
  // onPress runs. Pressing the bubble only hides it and doesn't call onPress.
  const open = () => {
    hint.hide();
    onPress();
  };
  // The arrow and the clear button exclude each other, as both depend on recipe. The button sits
  // beside the Touchable and not inside it, which keeps clearing apart from opening.
  return (
    <View style={styles.row}>
      <Touchable onPress={open} style={styles.line} testID="tag_recipe">
        <Icon set="material" name="restaurant-menu" color={colors.red_4} size={20} />
        <Text style={styles.title}>{t('submission:SUBMISSION_TAG_RECIPE')}</Text>
        <Text numberOfLines={1} style={styles.name}>
          {recipe && (recipe.recipename || <RecipeName id={recipe.id} />)}
        </Text>
        {!recipe && (
          <Icon set="material" name="chevron-right" color={colors.gray_11} style={styles.way} />
        )}
      </Touchable>
      {recipe && (
        <IconButton
          color={colors.gray_11}
          edge="right"
          icon={{ set: 'material', name: 'cancel' }}
          label={`${t('general:GENERAL_DELETE')}: ${recipe.recipename}`}
          onPress={onClear}
          size={20}
        />
      )}
      {hint.isVisible && (
        <HintBubble
          onPress={hint.hide}
          pointsTo="above"
          style={styles.hint}
          title={t('submission:SUBMISSION_TAG_RECIPE_TOOLTIP')}
        />
      )}
    </View>
  );
}

/** Some lists have only the recipe's id. */
function RecipeName({ id }: { id: number }) {
  // The query lives in its own component because hooks can't be called conditionally: it runs only
  // when a draft has no name. Without data "…" is shown.
  return useRecipeDataQuery({ id }).data?.recipename ?? '…';
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', zIndex: 1 },
  line: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: textStyles.reading,
  name: { ...textStyles.text, flex: 1, fontFamily: fonts.lato.bold, textAlign: 'right' },
  way: { marginRight: -8 }, // the arrow itself ends at the margin
  hint: { top: styling.touch },
});
