import { act, renderHook } from '@testing-library/react';
import { AxiosError } from 'axios';

import { ApiError, type Reply } from '@/models/http';
import { submitSentry } from '@/services/crashReports';
import { toastState } from '@/services/toast';

import { useUserAction } from './useUserAction';

jest.mock('@/services/crashReports', () => ({ submitSentry: jest.fn() }));

test('there is no toast when an action is undone', async () => {
  const { result } = renderHook(() =>
    useUserAction({
      act: async ({ isOn }: { isOn: boolean }) => isOn,
      success: 'Saved',
      failure: 'Not saved',
    })
  );
  await act(() => result.current.action({ isOn: false }));
  expect(toastState.get().toast).toBeUndefined();
  await act(() => result.current.action({ isOn: true }));
  expect(toastState.get().toast?.message).toBe('Saved');
});

test.each([
  ['a refusal', new ApiError({ status: 403 } as Reply), 0],
  ['a lost connection', new AxiosError('Network Error'), 0],
  ['a mistake of our own', new TypeError('x is undefined'), 1],
])('the user is told of %s, and we of our own mistakes', async (_, error, reports) => {
  jest.spyOn(console, 'error').mockImplementation();
  jest.mocked(submitSentry).mockClear();
  const { result } = renderHook(() =>
    useUserAction<string>({ act: () => Promise.reject(error), failure: 'Not saved' })
  );
  expect(await act(() => result.current.action('room 12'))).toBe(false);
  expect(toastState.get().toast).toMatchObject({ type: 'danger', message: 'Not saved' });
  expect(submitSentry).toHaveBeenCalledTimes(reports);
});
