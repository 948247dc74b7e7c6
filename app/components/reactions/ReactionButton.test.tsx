import { fireEvent, render, screen, waitFor } from '@testing-library/react';

import { ReactionButton } from './ReactionButton';
import { postReactions } from './reactionKinds';

test('what lies below the reactions takes no tap that was still meant for them', async () => {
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
  expect(first.isConnected).toBe(true);
  await waitFor(() => expect(first.isConnected).toBe(false));
});
