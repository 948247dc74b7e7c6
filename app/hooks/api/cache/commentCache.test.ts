/*
 * Follows one recipe's comments through adding, editing and removing, and compares the comment
 * list and the feed after each step. The steps share one query client, so each starts from what
 * the last one left.
 */
import type { Comment } from '@/models/records';

import { addComment, changeComment, removeComment } from './commentCache';
import { queryClient } from './queryClient';
import { queryKeys } from './queryKeys';

const comments = [queryKeys.recipeComments, 12];
const feed = [queryKeys.feedPosts, 'en'];
const says = (id: number, comment: string) => ({ id, comment }) as Comment;
const paged = (...data: object[]) => ({ pages: [{ data }], pageParams: [1] });
/**
 * Its review shares the recipe's id, 12, and must come through every step unchanged.
 */
const post = { id: 89, review: { id: 12, review_comments: [], comments_length: 0 } };

test('comments change in their own list and with every copy of their recipe', () => {
  const first = says(1, 'Lovely');
  queryClient.setQueryData(comments, paged(first));
  // A copy may contain fewer comments than it counts.
  const recipe = { id: 12, recipe_comments: null, comments_length: 1 };
  queryClient.setQueryData(feed, paged({ id: 90, recipe }, post));
  const expectComments = (listed: Comment[], carried: Comment[], comments_length: number) => {
    expect(queryClient.getQueryData(comments)).toEqual(paged(...listed));
    const changed = { id: 12, recipe_comments: carried, comments_length };
    expect(queryClient.getQueryData(feed)).toEqual(paged({ id: 90, recipe: changed }, post));
  };

  const second = says(2, 'Too salty');
  addComment('recipe', 12, second);
  // The repeat changes nothing: the count goes from 1 to 2, not 3.
  addComment('recipe', 12, second);
  expectComments([first, second], [second], 2);

  const edited = says(2, 'Just right');
  changeComment('recipe', 12, edited);
  expectComments([first, edited], [edited], 2);

  // The feed's copy never held comment 1, yet its count falls from 2 to 1 because it counted more
  // than it carried.
  removeComment('recipe', 12, 1);
  expectComments([edited], [edited], 1);

  addComment('recipe', 12, first); // the event of its creation comes late
  expectComments([edited], [edited], 1);
});
