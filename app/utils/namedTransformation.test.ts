/*
 * Checks that optional steps follow the named transformation after a comma, and that undefined and
 * an empty string both leave the comma out.
 */
import { imagekitEndpoint } from '@/config/addresses';

import { namedTransformation } from './namedTransformation';

const path = 'https://files.example/soto.jpg';

test.each([
  [undefined, '?tr=n_feed_display_image'],
  ['', '?tr=n_feed_display_image'],
  ['bl-50,w-100', '?tr=n_feed_display_image,bl-50,w-100'],
])('with the steps "%s" a picture ends in %s', (steps, end) => {
  const { uri } = namedTransformation(path, 'n_feed_display_image', steps);
  expect(uri).toBe(imagekitEndpoint + path + end);
});
