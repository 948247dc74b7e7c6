/*
 * Presses a grocer's cart through the hook and checks its three outcomes: the cart kept in state,
 * the address handed to openUrl, or neither and a failure toast.
 */
import { act, renderHook } from '@testing-library/react';

import { openUrl } from '@/platform/openUrl';
import { toastState } from '@/services/toast';

import type { ShoppableRecipe } from './sections';
import { useShopRecipes } from './useShopRecipes';

jest.mock('@/platform/openUrl', () => ({ openUrl: jest.fn(async () => {}) }));

test.each([
  [1, ' https://cart.test/5 ', 'in the app'],
  [2, ' https://cart.test/5 ', 'outside'],
  [1, 'javascript:alert(1)', 'nowhere'],
  [2, 'intent://pay#Intent;end', 'nowhere'],
])('grocer %d’s cart at "%s" opens %s', (id, grocery_url, place) => {
  // The rows share one mock, so calls from an earlier row would otherwise count here.
  jest.mocked(openUrl).mockClear();
  const { result } = renderHook(useShopRecipes);
  act(() => result.current.onPressGrocery({ grocery_url, vendor: { id } } as ShoppableRecipe));
  expect(result.current.cart !== undefined).toBe(place === 'in the app');
  expect(jest.mocked(openUrl).mock.calls).toEqual(
    place === 'outside' ? [['https://cart.test/5']] : []
  );
  if (place === 'nowhere') expect(toastState.get().toast).toMatchObject({ type: 'danger' });
});
