/*
 * Renders the opening fields of the wizard, bound to the form that the surrounding provider
 * supplies. The two text fields carry their own rules, which run when the wizard validates the
 * form, while servings are kept in range as they change. Each text field has a live counter that
 * watches the form on its own.
 */
import { useFormContext, useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { FormField } from '@/components/controls/FormField';
import { Text } from '@/components/controls/Text';
import { Servings } from '@/components/recipe/Servings';
import { KEYBOARD_BAR } from '@/components/submission/DoneBar';
import { useTranslation } from '@/i18n';
import type { RecipeFormValues } from '@/models/forms';
import { colors, styling, textStyles } from '@/theme';

import { RecipeMediaSubmission } from './RecipeMediaSubmission';
import { useRecipeField } from './useRecipeField';

/**
 * Serves as the input limit and as the number after the slash in the counter. Its keys are also
 * the names that `Counter` accepts, so a new counter needs an entry here.
 */
const lengths = { recipename: 55, description: 500 };

/**
 * Spaces alone do not count as text: "   " is trimmed to nothing and yields the error message,
 * while " Soup " gives true. The message is passed in already translated.
 */
const neededText = (error: string) => ({
  validate: (text: unknown) => String(text).trim() !== '' || error,
});

/** Pictures, name, description and servings. */
export function Step1() {
  // The wizard hands every step `showsHints`; this one has no use for it.
  const { t } = useTranslation();
  const { control } = useFormContext<RecipeFormValues>();
  return (
    <View>
      <RecipeMediaSubmission />
      <View style={styles.fields}>
        <FormField
          aria-label={t('recipeUpload:RECIPE_NAME_PLACEHOLDER')}
          control={control}
          fieldStyle={styles.field}
          inputAccessoryViewID={KEYBOARD_BAR}
          maxLength={lengths.recipename}
          name="recipename"
          placeholder={t('recipeUpload:RECIPE_NAME_PLACEHOLDER')}
          returnKeyType="next"
          rightIcon={<Counter name="recipename" />}
          rules={neededText(t('recipeUpload:RECIPE_NAME_ERROR'))}
          style={styles.name}
          testID="recipe_name"
        />
        <FormField
          aria-label={t('recipeUpload:RECIPE_DESCRIPTION_PLACEHOLDER')}
          control={control}
          fieldStyle={styles.field}
          inputAccessoryViewID={KEYBOARD_BAR}
          grows
          maxLength={lengths.description}
          multiline
          name="description"
          placeholder={t('recipeUpload:RECIPE_DESCRIPTION_PLACEHOLDER')}
          rightIcon={<Counter name="description" />}
          rules={neededText(t('recipeUpload:RECIPE_DESCRIPTION_ERROR'))}
          style={styles.description}
          testID="recipe_description"
        />
        <ServingsRow />
      </View>
    </View>
  );
}

/** A component of its own, because it renders with every letter. */
function Counter({ name }: { name: keyof typeof lengths }) {
  const { control } = useFormContext<RecipeFormValues>();
  // Counts what is in the field, spaces included, so "Soup " shows 5/55 although the rule above
  // trims. Text typed or set from elsewhere counts alike, as the length is read from the form.
  const length = useWatch({ control, name, compute: (text: string) => text.length });
  return (
    <Text style={styles.counter}>
      {length}/{lengths[name]}
    </Text>
  );
}

function ServingsRow() {
  const { t } = useTranslation();
  // There is no rule for servings because the lower bound is applied with each press: at 1, a
  // press on minus gives max(1, 0), which is 1 again, and at 4, plus gives 5. There is no upper
  // bound here.
  const { value, change } = useRecipeField('servings');
  return (
    <View style={styles.servings}>
      <Text style={styles.title}>{t('recipeUpload:RECIPE_SERVING_TITLE')}</Text>
      <Servings
        adjustServing={(isLess) => change(Math.max(1, value + (isLess ? -1 : 1)))}
        servings={value}
      />
    </View>
  );
}

/**
 * The text styles drop their bottom padding because the counter sits right below and brings its
 * own.
 */
const styles = StyleSheet.create({
  fields: { gap: 16, paddingHorizontal: styling.margin, paddingTop: styling.margin },
  field: { flexDirection: 'column', alignItems: 'stretch' }, // puts the counter below the text
  name: { ...textStyles.title, paddingBottom: 0 },
  description: {
    ...textStyles.reading,
    minHeight: 76,
    paddingBottom: 0,
    textAlignVertical: 'top',
  },
  counter: {
    ...textStyles.small,
    alignSelf: 'flex-end',
    paddingRight: 10,
    paddingBottom: 8,
    color: colors.gray_2,
  },
  servings: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: textStyles.title,
});
