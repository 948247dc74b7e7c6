/*
 * Checks how share links are described and what callers get back when the link service answers,
 * refuses or fails. The service is replaced by a mock, so no request is made; the builders are
 * plain functions and are compared by their results alone.
 */
import { EnvConfig } from '@/config/env';
import { createShortLink } from '@/platform/shareLinks';

import {
  generateBranchUrl,
  getDeeplinkParamsCookingStory,
  getDeeplinkParamsRecipe,
} from './shareLinks';

// Jest lifts this call above the imports, so the module under test already receives the mocked
// service.
jest.mock('@/platform/shareLinks', () => ({ createShortLink: jest.fn() }));
const service = jest.mocked(createShortLink);

test('a link without a picture shows the logo', async () => {
  // This answer has no `Once`, so it stays the default; the next test queues its own answers in
  // front of it.
  service.mockResolvedValue('https://link.test/abc');
  expect(await generateBranchUrl({ title: 'Soto', image: '' })).toBe('https://link.test/abc');
  expect(service).toHaveBeenCalledWith({
    title: 'Soto',
    description: '',
    image: `${EnvConfig.S3_BUCKET}/assets/logo/Vemora_logo2.png`,
    data: {},
    linkProperties: {},
    controlParams: {},
  });
});

test('a taken alias still gives its link, any other failure none', async () => {
  const params = { title: 'Shopping list', linkProperties: { alias: 'publicshoppinglist/7' } };
  // The service says null for a taken alias. The queued answers are used up one per call, so each
  // must stand directly before the call it is meant for.
  service.mockResolvedValueOnce(null);
  expect(await generateBranchUrl(params)).toBe(`${EnvConfig.SHARE_LINK_URL}publicshoppinglist/7`);
  service.mockRejectedValueOnce(new Error('offline'));
  expect(await generateBranchUrl(params)).toBeUndefined();
  service.mockResolvedValueOnce(undefined);
  expect(await generateBranchUrl(params)).toBeUndefined();
});

test('a recipe opens in the app by its id and on the web by its slug', () => {
  const recipe = { id: 42, recipename: 'Soto', description: 'Soup', url_slug: 'soto-ayam' };
  const page = `${EnvConfig.WEB_APP_URL}recipe/soto-ayam`;
  expect(getDeeplinkParamsRecipe(recipe, 'soto.jpg')).toEqual({
    title: 'Soto',
    description: 'Soup',
    image: 'soto.jpg',
    controlParams: {
      $deeplink_path: 'Recipe/42',
      $ios_url: page,
      $android_url: page,
      $desktop_url: page,
    },
    linkProperties: { campaign: 'Mobile App Recipe - Soto' },
  });
});

test.each([
  ['2', 'Rendang', 'Rendang - Question', 'Question'],
  [1, '', 'Recommendation', 'Recommendation'],
  [null, '', 'Cooking Story', 'Cooking Story'],
])('a post of type %p about "%s" is shared as "%s"', (type, recipeName, title, route) => {
  // The three types cover text, a number and null. Type '2' with the name Rendang gives the title
  // "Rendang - Question"; an empty name leaves the route alone.
  const story = { type, recipeName, description: '', image: '', reviewId: 42 };
  expect(getDeeplinkParamsCookingStory(story)).toMatchObject({
    title,
    data: { reviewId: '42' },
    controlParams: { $deeplink_path: `${route}/42` },
    linkProperties: { campaign: `Mobile App ${route}` },
  });
});
