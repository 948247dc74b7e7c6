import {
  useController,
  useFormContext,
  type PathValue,
  type UseControllerProps,
} from 'react-hook-form';

import type { RecipeFormValues } from '@/models/forms';

/**
 * One field of the recipe form. Only components that use it render again when it changes. `deps`
 * are other fields whose errors may be solved by this one.
 */
export function useRecipeField<Name extends keyof RecipeFormValues>(
  name: Name,
  rules: UseControllerProps<RecipeFormValues, Name>['rules'] = {}
) {
  const { control, setValue, clearErrors } = useFormContext<RecipeFormValues>();
  const { field, fieldState } = useController({ control, name, rules });
  return {
    value: field.value as RecipeFormValues[Name],
    /**
     * Clears the errors of the other fields. They are validated again with the next press on Next.
     */
    change(value: RecipeFormValues[Name]) {
      clearErrors([name, ...[rules.deps ?? []].flat()]);
      setValue(name, value as PathValue<RecipeFormValues, Name>, { shouldDirty: true });
    },
    isWrong: fieldState.invalid,
    error: fieldState.error?.message,
  };
}
