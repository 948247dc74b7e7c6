/*
 * Checks that a form's `complete` waits for media still arriving, even when a later `waitFor` gets
 * work that is already done.
 */
import { renderHook } from '@testing-library/react';

import type { PostFormValues } from '@/models/forms';

import { useDraftForm } from './useDraftForm';

const empty: PostFormValues = {
  id: null,
  title: '',
  comment: '',
  photos: [],
  video: null,
  video_thumbnail: null,
};

test('whoever publishes waits for all photos, also after another try to choose some', async () => {
  const { result } = renderHook(() => useDraftForm('question', empty, undefined));
  const { waitFor, complete } = result.current;
  const order: string[] = [];
  let arrive = () => {};
  waitFor(
    new Promise((end) => {
      arrive = () => {
        order.push('there');
        end(true);
      };
    })
  );
  waitFor(Promise.resolve(undefined)); // dropped, because the first are on their way
  const whole = complete().then(() => order.push('complete'));
  // Gives `complete` a full turn of the event loop to end too early. If the second `waitFor`
  // replaced the first, "complete" would come before "there".
  await new Promise((goOn) => setTimeout(goOn));
  arrive();
  await whole;
  expect(order).toEqual(['there', 'complete']);
});
