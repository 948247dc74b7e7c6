/*
 * Checks that text typed into the ingredient and step fields reaches the form exactly once,
 * however the user finishes typing. Both steps of the wizard are mounted in one real form, with a
 * WizardPage value made here. The tests act through labels and buttons as a user would, then
 * compare the form's values through read, which the mounted Wizard sets.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { useEffect } from 'react';
import { FormProvider, useForm } from 'react-hook-form';

import { WizardPage, type TypedText } from '@/components/typing/wizardPage';
import type { RecipeFormValues } from '@/models/forms';
import { wrapper } from '@/testing/wrapper';
import { emptyRecipeForm } from '@/utils/recipeForm';

import { Step2 } from './Step2Ingredients';
import { Step3 } from './Step3Instructions';

/**
 * The prefix "mock" is required: Jest moves jest.mock calls above the other code and lets their
 * factories refer only to outer variables named like that.
 */
const mockKeyboard = new Set<() => void>();
jest.mock('@/platform/keyboard', () => ({
  ...jest.requireActual('@/platform/keyboard'),
  // Keeps the listeners so that a test can close the keyboard by calling them. The rest of the
  // module stays real.
  onKeyboardGone(listener: () => void) {
    mockKeyboard.add(listener);
    return () => mockKeyboard.delete(listener);
  },
}));

// The sorting list renders nothing, so these tests cover what happens to the text when sorting
// begins, not the sorting itself.
jest.mock('@/components/sorting/SortableRows', () => ({ SortableRows: () => null }));

/**
 * Held outside the component so that a test can commit the registered texts itself, as the page
 * would.
 */
const typedTexts = new Set<TypedText>();
let read: () => RecipeFormValues;

function Wizard({ opened }: { opened: Partial<RecipeFormValues> }) {
  const form = useForm<RecipeFormValues>({ defaultValues: { ...emptyRecipeForm, ...opened } });
  // Has no dependency list, so read is set again after each render. It can be used only once open
  // has rendered the form.
  useEffect(() => {
    read = form.getValues;
  });
  return (
    <FormProvider {...form}>
      <WizardPage
        value={{ typedTexts, page: null, isShown: true, isFree: () => Promise.resolve(true) }}>
        <Step2 showsHints={false} />
        <Step3 showsHints={false} />
      </WizardPage>
    </FormProvider>
  );
}
const open = (opened: Partial<RecipeFormValues> = {}) =>
  render(<Wizard opened={opened} />, { wrapper });
const field = (name: string) => screen.getByRole('textbox', { name });
const type = (name: string, value: string) => fireEvent.change(field(name), { target: { value } });

/**
 * The async act lets promises settle before the test goes on, which matters because reading lines
 * may be asynchronous.
 */
const press = (name: string) => act(async () => screen.getByRole('button', { name }).click());
const leave = (input: HTMLElement) => act(async () => void fireEvent.blur(input));
/**
 * Each way ends the typing once. Only the first needs the field's name; the others reach whatever
 * is open.
 */
const ways = {
  'the field is left': (name: string) => leave(field(name)),
  'its icon is pressed': () =>
    act(async () => screen.getAllByRole('button', { name: 'Done' })[0]?.click()),
  'the keyboard closes': () => act(async () => mockKeyboard.forEach((tell) => tell())),
  'the page takes it': () => act(async () => typedTexts.forEach((text) => void text.commit())),
};

test.each(Object.keys(ways) as (keyof typeof ways)[])(
  'what is typed arrives once when %s',
  async (way) => {
    open({ ingredients: [{ id: 1, name: 'Salt', quantity: '1', serving: '', comment: '' }] });
    type('Steps', '1. Boil\n2. Stir');
    // Taken before the text is committed, because the field may be gone afterwards and could no
    // longer be found by its name.
    const steps = field('Steps');
    await ways[way]('Steps');
    // The second blur would add the steps twice if the field didn't know that its text was already
    // taken.
    await leave(steps); // as fields do when they are removed
    expect(read().instructions).toEqual(['Boil', 'Stir']);

    await press('Edit Ingredient: 1 Salt');
    type('Edit Ingredient', '2 Eggs');
    const row = field('Edit Ingredient');
    await ways[way]('Edit Ingredient');
    await leave(row);
    expect(read().ingredients).toMatchObject([{ name: 'Eggs', quantity: '2' }]);
    // Finishing the ingredient must not bring the steps in again.
    expect(read().instructions).toEqual(['Boil', 'Stir']);
  }
);

test('an edit without an ingredient’s name changes nothing, and an empty one deletes the row', async () => {
  open({ ingredients: [{ id: 1, name: 'Salt', quantity: '1', serving: '', comment: '' }] });
  const edit = async (text: string) => {
    await press('Edit Ingredient: 1 Salt');
    type('Edit Ingredient', text);
    await leave(field('Edit Ingredient'));
  };
  // A bare amount names no ingredient, so the row stays.
  await edit('250');
  expect(read().ingredients).toHaveLength(1);
  // Blank text counts as empty and removes the row.
  await edit(' ');
  expect(read().ingredients).toEqual([]);
});

test('an open step stays with its text when one above it goes', async () => {
  // Two equal steps, so rows can't be told apart by their text.
  open({ instructions: ['Boil', 'Boil', 'Stir'] });
  screen.getAllByRole('button', { name: 'Edit Step: Boil' }).forEach((row) => fireEvent.click(row));
  type('Step 2', 'Boil again');
  type('Step 1', '');
  await leave(field('Step 1'));
  expect(read().instructions).toEqual(['Boil', 'Stir']);
  // With the first row gone, the second open field is now labelled Step 1. Leaving it must store
  // its own typed text.
  await leave(field('Step 1'));
  expect(read().instructions).toEqual(['Boil again', 'Stir']);
});

test('a row that is being edited keeps its text when sorting begins', async () => {
  const salt = { id: 1, name: 'Salt', quantity: '1', serving: '', comment: '' };
  open({ ingredients: [salt, { ...salt, id: 2, name: 'Rice' }], instructions: ['Boil', 'Stir'] });
  // A click by itself leaves the focus where it is, as phones do.
  await press('Edit Step: Stir');
  type('Step 2', 'Stir gently');
  // Step3 is rendered after Step2, so the second button belongs to the steps. Pressing it must
  // commit the open step.
  await act(async () => screen.getAllByRole('button', { name: 'Reorder' })[1]?.click());
  await press('Edit Ingredient: 1 Salt');
  type('Edit Ingredient', '2 Eggs');
  await press('Reorder');
  expect(read().ingredients).toMatchObject([{ name: 'Eggs', quantity: '2' }, { name: 'Rice' }]);
  expect(read().instructions).toEqual(['Boil', 'Stir gently']);
});
