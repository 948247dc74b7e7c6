/*
 * Checks that the picker stays in place after a choice for long enough to swallow a second tap.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react';

import { ReactionButton } from './ReactionButton';
import { postReactions } from './reactionKinds';

test('a double tap on a reaction doesn’t press what is below it', async () => {
  const onLike = jest.fn();
  render(
    <ReactionButton
      isLiking={false}
      kinds={postReactions}
      liked={0}
      onLike={onLike}
      pickerStyle={{}}
    />
  );
  fireEvent.click(screen.getByRole('button'));
  const [first] = screen.getAllByRole('menuitem') as [HTMLElement];
  fireEvent.click(first);
  fireEvent.click(first);
  expect(onLike).toHaveBeenCalledTimes(1);
  // The count alone would also be 1 if the picker had vanished at once; this shows that it was
  // still there to catch the tap.
  expect(first.isConnected).toBe(true);
  await waitFor(() => expect(first.isConnected).toBe(false));
});
