/*
 * Checks which addresses come out for a recipe's pictures, its thumbnail and its publisher's
 * picture. Rows of the first table lay a few fields over one plain recipe and expect both results
 * at once, because the thumbnail is the first picture unless a video cover replaces it or the list
 * is empty.
 */
import { publishersUrl, recipeUrl, thumbnailPlaceholder } from '@/config/addresses';
import type { Publisher, Recipe } from '@/models/records';

import { getRecipeImage, getRecipePublisherImage, getRecipeThumbnail } from './recipePictures';

const elsewhere = 'https://pictures.example.com/soto.jpg';
const cover = 'https://pictures.example.com/cover.jpg';
/**
 * A row that leaves `images` alone takes its picture from `image_name`.
 */
const plain: Pick<Recipe, 'is_uploaded' | 'image_name' | 'images' | 'video_thumbnail'> = {
  is_uploaded: 1,
  image_name: 'laksa.jpg',
  images: null,
  video_thumbnail: null,
};
const laksa = `${recipeUrl}laksa.jpg`;

// The text "null" still falls back to `image_name`, but "[]", unreadable text and an object count
// as a list without pictures, so laksa.jpg is not used. With `is_uploaded` 0 the folder goes even
// before a full address.
test.each<[string, Partial<typeof plain>, images: string[], thumbnail: string]>([
  ['one picture by name', {}, [laksa], laksa],
  ['one picture by address', { image_name: elsewhere }, [elsewhere], elsewhere],
  [
    'an older recipe, which knows no addresses',
    { is_uploaded: 0, image_name: elsewhere },
    [recipeUrl + elsewhere],
    recipeUrl + elsewhere,
  ],
  [
    'a list, which wins over the one picture',
    { images: JSON.stringify(['satay.jpg', elsewhere]) },
    [`${recipeUrl}satay.jpg`, elsewhere],
    `${recipeUrl}satay.jpg`,
  ],
  ['a list that says "none"', { images: 'null' }, [laksa], laksa],
  ['an empty list', { images: '[]' }, [], thumbnailPlaceholder],
  ['a list that cannot be read', { images: 'oops' }, [], thumbnailPlaceholder],
  ['no list at all', { images: '{"a":1}' }, [], thumbnailPlaceholder],
  ['no picture', { image_name: null }, [], thumbnailPlaceholder],
  ['a video', { video_thumbnail: cover }, [laksa], cover],
])('finds the pictures of %s', (_, fields, images, thumbnail) => {
  const recipe = { ...plain, ...fields };
  expect(getRecipeImage(recipe)).toEqual(images);
  expect(getRecipeThumbnail(recipe)).toBe(thumbnail);
});

// An avatar wins over `image` and is returned unchanged.
test.each<[string, Partial<Publisher> | null, string | null]>([
  ['a user', { user: { avatar: elsewhere }, image: 'chef.jpg' }, elsewhere],
  [
    'a publisher of its own',
    { user: { avatar: null }, image: 'chef.jpg' },
    `${publishersUrl}chef.jpg`,
  ],
  ['nobody', null, null],
])('finds the picture of %s', (_, publisher, picture) => {
  const recipe = { is_uploaded: 1, publisher: publisher as Publisher | null } as const;
  expect(getRecipePublisherImage(recipe)).toBe(picture);
});
