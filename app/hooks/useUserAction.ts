import type { Id } from '@/models/operation';
import { reportUnexpectedError, showFailure } from '@/services/failures';
import { showToast } from '@/services/toast';
import { getOwnId } from '@/store/ownId';

import { useOneAtATime } from './useOneAtATime';

interface UserAction<Request> {
  /** Resolves to false if it undid something: then there is no success toast. */
  act: (request: Request) => Promise<unknown>;
  success?: string;
  failure: string | ((error: unknown) => string);
}

let lastSuccess = { id: undefined as unknown, message: '', hideToast: () => {} };

/**
 * A mutation that a user starts with a tap. Shows a toast for success or failure, and ignores
 * further taps while it runs. After a sign-out it shows nothing. `action` resolves to whether it
 * worked.
 */
export function useUserAction<Request extends object | Id | void>({
  act,
  success,
  failure,
}: UserAction<Request>) {
  const { isRunning, run } = useOneAtATime();
  const action = async (request: Request) => {
    const user = getOwnId();
    const hasLeft = () => user !== undefined && user !== getOwnId();
    const id = idOf(request);
    const isDone = await run(() => {
      // The second tap on a bookmark undoes the first, and so its toast.
      if (lastSuccess.id === id && lastSuccess.message === success) lastSuccess.hideToast();
      return act(request).then(
        (result) => {
          if (success && result !== false && !hasLeft()) {
            const hideToast = showToast({ type: 'success', message: success });
            lastSuccess = { id, message: success, hideToast };
          }
          return true;
        },
        (error: unknown) => {
          if (hasLeft()) return false;
          reportUnexpectedError('@useUserAction', error);
          showFailure(typeof failure === 'string' ? failure : failure(error));
          return false;
        }
      );
    }, id);
    return isDone === true;
  };
  return { action, isLoading: isRunning };
}

const idOf = (request: object | Id | void) => {
  if (typeof request !== 'object') return request;
  return 'id' in request ? request.id : undefined;
};
