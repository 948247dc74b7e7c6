/*
 * Runs the hook against the real toast store, with only crash reporting mocked, and checks which
 * toast stands after each action. The toast store and the hook's memory of the last success
 * outlive a single action, so the order of the calls is part of the test.
 */
import { act, renderHook } from '@testing-library/react';
import { AxiosError } from 'axios';

import { ApiError, type Reply } from '@/models/http';
import { submitSentry } from '@/services/crashReports';
import { toastState } from '@/services/toast';

import { useUserAction } from './useUserAction';

jest.mock('@/services/crashReports', () => ({ submitSentry: jest.fn() }));

test('there is no toast when an action is undone, and the one about the action goes', async () => {
  const { result } = renderHook(() =>
    useUserAction({
      act: async ({ isOn }: { id: number; isOn: boolean }) => isOn,
      success: 'Saved',
      failure: 'Not saved',
    })
  );
  const toastAfter = async (id: number, isOn: boolean) => {
    await act(() => result.current.action({ id, isOn }));
    return toastState.get().toast?.message;
  };
  // The mocked `act` resolves to `isOn`, and false counts as an undo. Turning 1 on shows "Saved";
  // turning 2 off leaves that toast, since its id differs; turning 1 off hides it.
  expect(await toastAfter(1, false)).toBeUndefined();
  expect(await toastAfter(1, true)).toBe('Saved');
  expect(await toastAfter(2, false)).toBe('Saved');
  expect(await toastAfter(1, false)).toBeUndefined();
});

test.each([
  ['a refusal', new ApiError({ status: 403 } as Reply), 0],
  ['a lost connection', new AxiosError('Network Error'), 0],
  ['a mistake of our own', new TypeError('x is undefined'), 1],
])('the user is told of %s, and we of our own mistakes', async (_, error, reports) => {
  jest.spyOn(console, 'error').mockImplementation();
  // Calls counted for an earlier case would otherwise add to this one.
  jest.mocked(submitSentry).mockClear();
  const { result } = renderHook(() =>
    useUserAction<string>({ act: () => Promise.reject(error), failure: 'Not saved' })
  );
  // A rejected `act` makes `action` resolve to false rather than reject.
  expect(await act(() => result.current.action('room 12'))).toBe(false);
  expect(toastState.get().toast).toMatchObject({ type: 'danger', message: 'Not saved' });
  expect(submitSentry).toHaveBeenCalledTimes(reports);
});
