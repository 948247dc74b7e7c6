/*
 * Checks how a hashtag is found at the cursor and replaced, and how the cursor is located by
 * comparing two texts.
 */
import { completeHashtag, cursorAfter, hashtagAt } from './hashtags';

/** "|" is the cursor. */
const typed = (marked: string) => hashtagAt(marked.replace('|', ''), marked.indexOf('|'))?.text;

test.each([
  ['Soup #lak|', '#lak'],
  ['Soup #|', '#'],
  ['Soup#lak| and #more', '#lak'],
  ['#one #two| three', '#two'],
  ['#la|ksa', undefined],
  ['#laksa |', undefined],
  ['#laksa-|', undefined],
  ['|#laksa', undefined],
])('%s: the hashtag being typed is %s', (marked, hashtag) => {
  expect(typed(marked)).toBe(hashtag);
});

test('a chosen hashtag takes the place of the typed one', () => {
  const text = 'Made #lak for six';
  const found = hashtagAt(text, 9);
  // The typed hashtag spans 5 to 9. Two spaces follow the new one: completeHashtag adds its own,
  // and the text's remains.
  expect(found && completeHashtag(text, found, '#LaksaWeek')).toBe('Made #LaksaWeek  for six');
});

// For a deletion the length difference counts as 0, so "#lak" to "#la" gives 3, where the texts
// part.
test.each([
  ['#la', '#lak', 4],
  ['#lak', '#la', 3],
  ['#la soup', '#lak soup', 4],
  ['', '#laksa', 6],
  ['#laksa soup', ' soup', 0],
])('from "%s" to "%s" the cursor lands at %s', (before, after, cursor) => {
  expect(cursorAfter(before, after)).toBe(cursor);
});
