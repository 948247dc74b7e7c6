import type { Id } from '@/models/operation';
import { reportUnexpectedError, showFailure } from '@/services/failures';
import { showToast } from '@/services/toast';
import { getOwnId } from '@/store/ownId';

import { useOneAtATime } from './useOneAtATime';

interface UserAction<Request> {
  /** Answers false where something was taken back: nothing is said about that. */
  act: (request: Request) => Promise<unknown>;
  success?: string;
  failure: string | ((error: unknown) => string);
}

/**
 * What a user does to a record on the server. The user is told how it went, and a second tap while
 * it runs does nothing. Who has signed out meanwhile is told nothing. The action's promise says
 * whether it was done.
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
    const isDone = await run(
      () =>
        act(request).then(
          (result) => {
            if (success && result !== false && !hasLeft())
              showToast({ type: 'success', message: success });
            return true;
          },
          (error: unknown) => {
            if (hasLeft()) return false;
            reportUnexpectedError('@useUserAction', error);
            showFailure(typeof failure === 'string' ? failure : failure(error));
            return false;
          }
        ),
      idOf(request)
    );
    return isDone === true;
  };
  return { action, isLoading: isRunning };
}

const idOf = (request: object | Id | void) => {
  if (typeof request !== 'object') return request;
  return 'id' in request ? request.id : undefined;
};
