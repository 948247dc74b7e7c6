/*
 * Exercises the user calls through requests to a running backend, each made as a given user. The
 * first test renames users in sequence, so its expectations depend on the names and dates left by
 * earlier steps. The others compare the own account before and after refused updates, and look at
 * a block from both users' side.
 */
import { runBackend } from '../testing';

const { ask } = runBackend();
const rename = async (id: number, user_name: string) =>
  (await ask(`POST user/${id}`, { as: id, body: { user_name, address: 'Elsewhere' } })).body;

test('a user name is checked, and changes once in 14 days', async () => {
  const refused: [name: string, message: string][] = [
    ['budi', 'NAME_ALREADY_EXISTS'],
    ['Ana', 'NAME_INVALID'],
    ['an', 'NAME_INVALID'],
    ['___', 'NAME_INVALID'],
  ];
  for (const [name, message] of refused) expect(await rename(1, name)).toEqual({ message });
  // The refused requests carried an address too; none of it may be stored.
  expect((await ask('GET user/me', { as: 1 })).body.address).toBe('Singapore');

  // Sending the current name sets no date, so the real rename that follows is still allowed.
  expect(await rename(1, 'ana')).toMatchObject({ last_update_user_name: null });
  expect(await rename(1, 'ana_cooks')).toMatchObject({ user_name: 'ana_cooks' });
  const notYet = { message: 'NOT_ELIGIBLE_TO_UPDATE_USERNAME' };
  expect(await rename(1, 'ana_bakes')).toEqual(notYet);
  expect(await rename(10, 'joko_2')).toEqual(notYet);
  expect(await rename(11, 'kirana_2')).toMatchObject({ user_name: 'kirana_2' });
  // Exactly 14 days in ms, which `mayRename` accepts because it compares with `>=`.
  await ask('PATCH _test/settings', { body: { clock: 14 * 24 * 3_600_000 } });
  expect(await rename(1, 'ana_bakes')).toMatchObject({ user_name: 'ana_bakes' });
});

test('a profile with a malformed field is left as it was', async () => {
  const before = (await ask('GET user/me', { as: 1 })).body;
  const bad = [
    { name: '' },
    { avatar: 'avatar.jpg' },
    { gc_onboarding_day: 6 },
    { device_type: 3 },
    { onboarding_data: '{' },
  ];
  for (const fields of bad) {
    // The valid description would show up in the final comparison if a refused request stored part
    // of its fields.
    const { status } = await ask('POST user/1', { as: 1, body: { description: 'x', ...fields } });
    expect([fields, status]).toEqual([fields, 400]);
  }
  expect((await ask('GET user/me', { as: 1 })).body).toEqual(before);
});

test('blocking shows on both sides', async () => {
  expect((await ask('GET user/block/2', { as: 1 })).body).toEqual({
    blocked_by: { blocked: [3, 2], blocked_by: [4] },
  });
  expect((await ask('GET user/me', { as: 2 })).body.blocked_by).toEqual([1]);
  expect((await ask('GET user/un-block/2', { as: 1 })).body.blocked_by.blocked).toEqual([3]);
});
