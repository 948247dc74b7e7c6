/*
 * Puts each rule into a real form and reads the message that the form ends up with. This also
 * covers what the form library does itself: `required`, `minLength`, `pattern` and the order in
 * which they run.
 */
import { renderHook } from '@testing-library/react';
import { useForm } from 'react-hook-form';

import {
  emailRules,
  type FieldRule,
  mobileRules,
  passwordRules,
  recipeTimeValidation,
  validateConfirmPassword,
  validateIngredients,
  validateInstructions,
} from './formRules';

/** What the form says about a field that holds this value. */
async function messageFor<Value>(rule: FieldRule<Value>, value: unknown) {
  // The field starts with the value under test, so nothing has to be typed or rendered.
  const { result } = renderHook(() => useForm({ defaultValues: { field: value } }));
  const { control, register, trigger } = result.current;
  register('field', rule as FieldRule<unknown>);
  // Validation is asynchronous; without the wait the error would be read before it is set.
  await trigger('field');
  return control.getFieldState('field').error?.message;
}

// `FieldRule<never>` lets rules for texts, numbers and lists share one table, since a validator
// takes its value as a parameter. An expected `undefined` means that the value is accepted. The
// last two rows belong together: a unit error counts just as long as the row still has a serving.
test.each<[string, FieldRule<never>, unknown, string | undefined]>([
  ['address', emailRules, 'ana.putri@mail.example', undefined],
  ['quoted address', emailRules, '"ana putri"@mail.example', undefined],
  ['no address', emailRules, '', 'Email is required'],
  ['short last part', emailRules, 'ana@mail.e', 'Email is invalid'],
  ['two points', emailRules, 'ana..putri@mail.example', 'Email is invalid'],
  ['point in front', emailRules, '.ana@mail.example', 'Email is invalid'],
  ['blank', emailRules, 'ana putri@mail.example', 'Email is invalid'],
  ['number', mobileRules, '81234567', undefined],
  ['no number', mobileRules, '', 'Mobile is required'],
  ['number with +', mobileRules, '+6281234567', 'Mobile is invalid'],
  ['short password', passwordRules, '12345', 'Minimum of 6 characters'],
  ['other password', validateConfirmPassword('secret1'), 'secret2', 'Password does not match'],
  ['no time', recipeTimeValidation, '', 'recipeUpload:RECIPE_VALUE_ERROR'],
  ['one minute', recipeTimeValidation, '1', undefined],
  ['empty step', validateInstructions, ['Boil', ''], 'recipeUpload:RECIPE_STEP_ERROR'],
  ['no ingredients', validateIngredients, [], 'recipeUpload:RECIPE_INGREDIENT_ERROR'],
  [
    'only a section',
    validateIngredients,
    [{ section: 'Sauce' }],
    'recipeUpload:RECIPE_INGREDIENT_ERROR',
  ],
  [
    'section without a title',
    validateIngredients,
    [{ name: 'Egg' }, { section: '' }],
    'recipeUpload:RECIPE_SECTION_ERROR',
  ],
  [
    'refused unit',
    validateIngredients,
    [{ serving: 'cupp', unitError: true }],
    'recipeUpload:RECIPE_UNIT_RED_ERROR',
  ],
  ['refused unit that is gone', validateIngredients, [{ serving: '', unitError: true }], undefined],
])('%s', async (_, rule, value, message) => {
  expect(await messageFor(rule, value)).toBe(message);
});
