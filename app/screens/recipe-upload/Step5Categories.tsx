/*
 * Shows the recipe's chosen tags as chips and opens the picker in which they are chosen. Six form
 * fields, one for each kind of tag, are gathered in `fields`; the chips and `TagPicker` both work
 * on it, so a change made in one shows in the other. The demand for at least one tag sits on
 * `cuisines` but looks at the whole form.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { OverlayScreen } from '@/components/overlay/OverlayScreen';
import { useRemoval } from '@/hooks/useOneAtATime';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { useTranslation } from '@/i18n';
import { hasTags } from '@/utils/recipeForm';

import { StepHeading } from './StepHeading';
import { chipRow, TagChip } from './TagChip';
import { TagPicker } from './TagPicker';
import { chosenTags, type TagFields } from './tags';
import { useRecipeField } from './useRecipeField';

/** The categories: cuisines, meals, occasions … */
export function Step5() {
  const { t } = useTranslation();
  const picker = useVisibilityToggle();
  // Kept here and not in the picker, so the text does not depend on the picker staying mounted.
  const [query, setQuery] = useState('');
  // In react-hook-form, `deps` names a field to validate again when this one changes, so choosing
  // a meal can clear the error held by `cuisines`.
  const rules = { deps: 'cuisines' } as const; // has the error if there are no tags at all
  const cuisines = useRecipeField('cuisines', {
    // The field's own value is ignored: a recipe with a meal and no cuisine can pass.
    validate: (_, form) => hasTags(form) || 'recipeUpload:RECIPE_CATEGORY_DESCRIPTION',
  });
  const fields: TagFields = {
    common_ingredients: useRecipeField('common_ingredients', rules),
    meals: useRecipeField('meals', rules),
    cuisines,
    equipment: useRecipeField('equipment', rules),
    occasions: useRecipeField('occasions', rules),
    feelings: useRecipeField('feelings', rules),
  };
  const chosen = chosenTags(fields);
  // Each chip has its own `remove`, so the hook receives the function to run as its argument.
  const removeTag = useRemoval((remove: () => void) => remove());
  return (
    <View>
      <StepHeading
        aside={
          <Button
            onPress={() => picker.onToggleVisibility(true)}
            style={styles.add}
            title={`+ ${t('recipeUpload:RECIPE_CATEGORY_ADD')}`}
            variant="link"
          />
        }
        hint={t('recipeUpload:RECIPE_CATEGORY_DESCRIPTION')}
        isWrong={cuisines.isWrong}
        title={t('recipeUpload:RECIPE_CATEGORY')}
      />
      {chosen.length > 0 && (
        <View style={chipRow}>
          {chosen.map(({ id, label, picture, remove }) => (
            <TagChip
              key={id}
              label={label}
              onPress={() => removeTag(remove)}
              picture={picture}
              state="chosen"
            />
          ))}
        </View>
      )}
      <OverlayScreen isVisible={picker.isVisible} onClose={picker.onToggleVisibility}>
        <TagPicker
          fields={fields}
          onClose={picker.onToggleVisibility}
          onSearch={setQuery}
          query={query}
        />
      </OverlayScreen>
    </View>
  );
}

const styles = StyleSheet.create({ add: { flexShrink: 1, maxWidth: '50%' } });
