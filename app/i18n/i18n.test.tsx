/*
 * Tests the language store and its lookups against a storage mock whose answer is held back, so a
 * language can be set while the first read is still pending. i18next is shared by all tests here,
 * so those that need a certain language set it first.
 */
import { act, render, screen } from '@testing-library/react';

import { changeLanguage, fill, getTranslation, useTranslation } from '.';

// The storage answers only when the test calls `answerNow`.
jest.mock('@/utils/storage', () => {
  let answer: (code: string) => void;
  return {
    // The import of the module starts this read, which stays pending until `answerNow` resolves
    // it.
    getAsyncStorage: () => new Promise((resolve) => (answer = resolve)),
    setAsyncStorage: jest.fn(async () => {}),
    answerNow: (code: string) => answer(code),
  };
});
const store = jest.requireMock('@/utils/storage');

function Labels({ time }: { time: string }) {
  const { t, translate } = useTranslation();
  return (
    <>
      <p>{t('general:GENERAL_WEEKDAY_3')}</p>
      <p>{translate(time)}</p>
    </>
  );
}

test('a language that was set stays when the store answers late', async () => {
  expect(getTranslation().t('general:GENERAL_CANCEL')).toBe('Cancel');
  changeLanguage('id');
  // The late "en" loses, because `detect` prefers a language that i18next already has.
  await act(async () => store.answerNow('en'));
  expect(getTranslation().language).toBe('id');
  expect(store.setAsyncStorage).toHaveBeenLastCalledWith('storedLanguage', 'id');
});

test('shown texts follow the language', () => {
  changeLanguage('en');
  render(<Labels time="general:GENERAL_YESTERDAY" />);
  expect(screen.getByText('Wednesday')).toBeTruthy();
  act(() => changeLanguage('id'));
  expect(screen.getByText('Rabu')).toBeTruthy();
  expect(screen.getByText('Kemarin')).toBeTruthy();
});

// All but the last fail the key pattern, such as "a:b:C" with its second colon.
// "general:NO_SUCH_TEXT" fits it and is turned away by `exists`.
test.each(['9:05 am', 'Whoops!', '5/3/2024', '', 'general:', 'a:b:C', 'general:NO_SUCH_TEXT'])(
  '%j, which is no key, comes back unchanged',
  (text) => expect(getTranslation().translate(text)).toBe(text)
);

test('values stand in the text exactly as given', () => {
  changeLanguage('en');
  // Holds what a replacement could misread: "$&", HTML, a placeholder and an i18next nesting call.
  const name = '$& <b>"{{name}}" $t(general:GENERAL_OK)';
  expect(getTranslation().t('joinGroup:REJECT_QUESTION', { name })).toBe(
    `Are you sure you want to reject the request from ${name}?`
  );
  expect(fill(getTranslation().t('createGroup:GROUP_SUCCESS_TOAST'), { name })).toBe(
    `Successfully created "${name}" Group!`
  );
});
