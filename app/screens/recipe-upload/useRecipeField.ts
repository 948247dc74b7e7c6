import {
  useController,
  useFormContext,
  type PathValue,
  type UseControllerProps,
} from 'react-hook-form';

import type { RecipeFormValues } from '@/models/forms';

/**
 * One field of the recipe: only who uses it is drawn anew when it changes. Its rules name in `deps` the
 * fields that may be right because of it.
 */
export function useRecipeField<Name extends keyof RecipeFormValues>(
  name: Name,
  rules: UseControllerProps<RecipeFormValues, Name>['rules'] = {}
) {
  const { control, setValue, clearErrors } = useFormContext<RecipeFormValues>();
  const { field, fieldState } = useController({ control, name, rules });
  return {
    value: field.value as RecipeFormValues[Name],
    /** What was wrong with them goes; whether they are right now is looked at with the next Next. */
    change(value: RecipeFormValues[Name]) {
      clearErrors([name, ...[rules.deps ?? []].flat()]);
      setValue(name, value as PathValue<RecipeFormValues, Name>, { shouldDirty: true });
    },
    isWrong: fieldState.invalid,
    error: fieldState.error?.message,
  };
}
