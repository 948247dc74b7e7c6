import { useController, useFormContext, type UseControllerProps } from 'react-hook-form';

import type { RecipeFormValues } from '@/models/forms';

/** One field of the recipe: only who uses it is drawn anew when it changes. */
export function useRecipeField<Name extends keyof RecipeFormValues>(
  name: Name,
  rules: UseControllerProps<RecipeFormValues, Name>['rules'] = {}
) {
  const { control } = useFormContext<RecipeFormValues>();
  const { field, fieldState } = useController({ control, name, rules });
  return {
    value: field.value as RecipeFormValues[Name],
    change: (value: RecipeFormValues[Name]) => field.onChange(value),
    isWrong: fieldState.invalid,
    error: fieldState.error?.message,
  };
}
