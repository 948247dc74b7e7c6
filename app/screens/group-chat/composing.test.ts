/*
 * Checks how a typed recipe tag is found, replaced by the chosen recipe and turned into message
 * contents. Most cases chain these steps, feeding the caption and tags from nameRecipe into
 * composeContents.
 */
import { readableCaption } from '@/models/messages';

import { composeContents, findTypedRecipe, nameRecipe } from './composing';

/**
 * The name contains "$&", which a string replacement would expand to the matched text. It has to
 * come through literally.
 */
const soup = { id: 42, recipename: 'Chicken $& Soup' };
const none = { caption: '', tags: [], media: [] };

test.each([
  ['Try @chicken so', 'chicken so'],
  ['@ab ', 'ab '],
  ['abc@def', 'def'],
  ['@Soup#12 x', 'Soup'],
  ['@chicken soup bowl', undefined],
  ['@', undefined],
])('"%s" looks for "%s"', (text, query) => {
  expect(findTypedRecipe(text)?.query).toBe(query);
});

test('recipes and links go as tags, as long as they stand in the text', () => {
  const typed = findTypedRecipe('Try @chick')?.written ?? '';
  const form = nameRecipe({ caption: 'Try @chick', tags: [] }, typed, soup);
  expect(form.caption).toBe('Try @Chicken $& Soup#42 ');

  const caption = ` ${form.caption} now:\nhttps://a.example/$& or http://b.example `;
  const [sent] = composeContents({ ...none, ...form, caption });
  expect(sent).toMatchObject({
    type: 'text',
    tags: [
      { type: 'recipe', meta: { id: '42', caption: soup.recipename } },
      { type: 'link', meta: { url: 'https://a.example/$&' } },
      { type: 'link', meta: { url: 'http://b.example' } },
    ],
  });
  // One space after the recipe comes from nameRecipe and one from this caption. Only the outer
  // spaces are trimmed.
  expect(sent && readableCaption(sent)).toBe(
    'Try Chicken $& Soup  now:\nhttps://a.example/$& or http://b.example'
  );

  // With the name altered, the written tag is no longer found, so the recipe stays plain text and
  // its tag is left out.
  const edited = form.caption.replace('Chicken', 'Chiken');
  expect(composeContents({ ...none, ...form, caption: edited })).toEqual([
    { type: 'text', meta: { caption: edited.trim() }, tags: [] },
  ]);
});

test('tagging a recipe doesn’t change an earlier tag that begins in the same way', () => {
  const form = nameRecipe({ caption: '@Ch', tags: [] }, '@Ch', soup);
  const caption = `${form.caption}and @Ch`;
  const { caption: both } = nameRecipe({ ...form, caption }, '@Ch', { id: 7, recipename: 'Chips' });
  expect(both).toBe('@Chicken $& Soup#42 and @Chips#7 ');
});

// The form still holds the tag with id 4, and "#4" also occurs within "#42". The digit that
// follows rules the match out, so only 42 is sent.
test('a removed recipe isn’t confused with one of the same name', () => {
  const wrong = nameRecipe({ caption: '@Ch', tags: [] }, '@Ch', { ...soup, id: 4 });
  const right = nameRecipe({ ...wrong, caption: '@Ch' }, '@Ch', soup);
  expect(composeContents({ ...none, ...right })).toMatchObject([
    { tags: [{ meta: { id: '42' } }] },
  ]);
});

// The order of the media is kept, and later files get an empty caption.
test('the first photo or video has the caption', () => {
  const video = { uri: 'v', extention: 'mp4', contentType: 'video/mp4', fileSize: 1, duration: 1 };
  expect(composeContents({ ...none, caption: 'Look', media: [video, 'a.jpg'] })).toEqual([
    { type: 'video', meta: { caption: 'Look', url: video }, tags: [] },
    { type: 'image', meta: { caption: '', url: 'a.jpg' }, tags: [] },
  ]);
});
