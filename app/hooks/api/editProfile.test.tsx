/** Editing the profile while requests are slow, refused or lost. */
import { act, renderHook, waitFor } from '@testing-library/react';

import { saveLoginToken } from '@/services/loginToken';
import { toastState } from '@/services/toast';
import { holdReply, levers, tokenByCode, until } from '@/testing/backEnd';
import { wrapper } from '@/testing/wrapper';

import { queryClient } from './cache/queryClient';
import { queryKeys } from './cache/queryKeys';
import { useUpdateUserProfile, validateUserName } from './editProfile';
import { ownProfile } from './ownProfile';
import { restoreSignIn } from './signIn';

const saves = async () =>
  (await levers.get('requests?path=user/2&method=POST')).data.map(
    ({ body }: { body: object }) => body
  );

async function edit() {
  await levers.post('reset');
  await saveLoginToken(await tokenByCode('budi@example.com'));
  await restoreSignIn();
  const { avatar = null, name = '', user_name = '', address = '', description = '' } = ownProfile();
  const profile = { avatar, name, user_name, address, description };
  const { result } = renderHook(() => useUpdateUserProfile(profile), { wrapper });
  const change = (fields: Partial<typeof profile>) =>
    act(() => result.current.formControl.change(fields));
  const submit = () => act(() => result.current.submit());
  return { form: result, change, submit };
}

test.each([
  ['', 'profile:ERROR_USER_NAME_EMPTY'],
  ['a'.repeat(51), 'profile:ERROR_USER_NAME_LENGTH'],
  ['a'.repeat(50), true],
  ['Budi', 'profile:ERROR_USER_NAME_INVALID'],
  ['budi-cooks', 'profile:ERROR_USER_NAME_INVALID'],
  ['___', 'profile:ERROR_USER_NAME_INVALID'],
  ['_b1', true],
  ['ab', false],
])('the user name %j is %s', (name, result) => expect(validateUserName(name)).toBe(result));

test('only changes are sent, and what is typed meanwhile is still unsaved', async () => {
  const { form, change, submit } = await edit();
  const reply = await holdReply({ path: 'user/2', match: { address: 'Ubud' } });
  change({ address: 'Ubud' });
  submit();
  await reply.isHeld();
  change({ description: 'Moved' });
  await act(() => reply.letGo());
  await waitFor(() => expect(form.current.loading).toBe(false));
  expect((await saves()).at(-1)).toEqual({ address: 'Ubud' });
  expect(form.current.formControl).toMatchObject({
    isDirty: true,
    values: { description: 'Moved' },
  });
});

test.each([
  { what: 'is saved though its reply is lost', fault: { drop: true, after: true }, isSaved: true },
  { what: 'never arrives and stays to be saved', fault: { status: 500 }, isSaved: false },
])('a change that $what', async ({ fault, isSaved }) => {
  jest.spyOn(console, 'error').mockImplementation(); // browsers log lost connections
  const { form, change, submit } = await edit();
  await levers.post('faults', { path: 'user/2', match: { address: 'Ubud' }, ...fault });
  change({ address: 'Ubud' });
  submit();
  await waitFor(() => expect(form.current.loading).toBe(false));
  expect(form.current.formControl.isDirty).toBe(!isSaved);
  expect(toastState.get().toast?.type).toBe(isSaved ? 'success' : 'danger');
});

test('a new user name has to be confirmed, and can’t be changed for 14 days', async () => {
  const { form, change, submit } = await edit();
  change({ user_name: 'ana' });
  submit();
  expect(form.current.isShowConfirmationSetUsername).toBe(true);
  submit();
  await waitFor(() =>
    expect(form.current.formControl.errors.user_name).toBe('profile:ERROR_USER_NAME_TAKEN')
  );
  change({ user_name: 'budi_cooks' });
  await waitFor(() => expect(form.current.checkedUserName).toBe('budi_cooks'));
  submit();
  submit();
  await waitFor(() => expect(form.current.isEligibleUpdateUserName).toBe(false));
  await until(() => ownProfile().user_name === 'budi_cooks');
  expect(await saves()).toContainEqual({ user_name: 'budi_cooks' });
});

test('a new name shows at once on all records of the user', async () => {
  const { change, submit } = await edit();
  const streams = [queryKeys.searchLivestream];
  const user = { id: 2, name: 'Budi', avatar: null };
  queryClient.setQueryData(streams, { pages: [{ data: [{ id: 9, user }] }] });
  change({ name: 'Budi Cooks' });
  submit();
  const shown = () => queryClient.getQueryData(streams);
  const renamed = { pages: [{ data: [{ id: 9, user: { id: 2, name: 'Budi Cooks' } }] }] };
  await waitFor(() => expect(shown()).toMatchObject(renamed));
});
