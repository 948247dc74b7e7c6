import { getAuthedUserProfile } from '@/api/users';
import { COMMENT_TYPE } from '@/config/constants';
import { setApiRequestToken } from '@/models/http';
import { store } from '@/store';
import { isAuthed } from '@/store/authentication';
import { as, levers } from '@/testing/backEnd';

import { queryClient } from './cache/queryClient';
import { queryKeys } from './cache/queryKeys';
import { submitComment } from './comments';

const subjects = [
  { type: COMMENT_TYPE.RECIPE, record: 'recipe', list: 'recipe_comments' },
  { type: COMMENT_TYPE.REVIEW, record: 'review', list: 'review_comments' },
] as const;
const ID = 3;

test.each(subjects)(
  'a comment on a $record whose reply is lost is there once',
  async ({ type, record, list }) => {
    jest.spyOn(console, 'error').mockImplementation(); // browsers log lost connections
    setApiRequestToken((await levers.get('token/4')).data.token);
    store.dispatch(isAuthed({ data: (await getAuthedUserProfile()).data }));
    const read = async () => (await (await as(4)).get(`${record}/${ID}`)).data;
    const said = async () =>
      (await read())[list].filter((one: { comment: string }) => one.comment === 'Yum').length;
    const submit = async (comment = 'Yum', carried?: number) => {
      const now = await read();
      const copy = { ...now, [list]: now[list].slice(0, carried) };
      queryClient.setQueryData([queryKeys[record], ID], copy);
      await submitComment({ type, id: ID, comment, commentId: null });
    };
    await submit();
    const path = `${record}-comment/create`;
    await levers.post('faults', { path, after: true, drop: true });
    await submit();
    expect(await said()).toBe(2);
    // A lost comment isn't taken for an earlier one with the same text.
    await levers.post('faults', { path, drop: true });
    await expect(submit()).rejects.toThrow();
    expect(await said()).toBe(2);
    // Also if only the first comments are cached, as after a restart.
    await submit('Tasty');
    await levers.post('faults', { path, drop: true });
    await expect(submit('Tasty', 1)).rejects.toThrow();
  }
);
