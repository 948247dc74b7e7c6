/**
 * Check marks and deletions on the grocery list. Shops often have a bad connection, so each is
 * optimistic and stored on the device, also over restarts, until the server has it. Only a refusal
 * rolls it back.
 */
import { checkShoppingItem, deleteShoppingItem } from '@/api/groceryList';
import { localStorageKeys } from '@/config/storageKeys';
import { failureOf, isUnanswered } from '@/models/http';
import type { ShoppingItem } from '@/models/records';
import { reportUnexpectedError, showFailure } from '@/services/failures';
import { onSignIn, onSignOut } from '@/services/session';
import { showToast } from '@/services/toast';
import { parseList } from '@/utils/parseList';
import { getLocalStorage, setLocalStorage } from '@/utils/storage';
import { waitUntilOnline } from '@/utils/waitUntilOnline';

import { invalidate, optimisticUpdate, patchLocally } from './cache/optimisticUpdates';
import { patchRecords, withFields } from './cache/patchCache';
import { queryKeys } from './cache/queryKeys';

/** Whether an item is checked, or that it is deleted. */
type ItemState = boolean | 'deleted';

/** The state that each item should have, until the server has it. */
let unsent = new Map<number, ItemState>();
let written: string | undefined;

/** Reads them again if another window of the browser has changed them. */
function readUnsent() {
  const text = getLocalStorage(localStorageKeys.unsentChecks);
  if (text !== written) unsent = new Map(parseList<[number, ItemState]>(text));
  written = text;
  return unsent;
}

function keep(change: (states: Map<number, ItemState>) => void) {
  change(readUnsent());
  setLocalStorage(localStorageKeys.unsentChecks, JSON.stringify([...unsent]));
  written = getLocalStorage(localStorageKeys.unsentChecks); // a full device keeps the old value
}

const showState = (id: number, state: ItemState) =>
  patchRecords<ShoppingItem>([queryKeys.shopIngredients], (item) => {
    if (item.id !== id) return item;
    return state === 'deleted' ? null : withFields(item, { is_checked: state });
  });

/** The items whose changes are being sent. */
const sending = new Set<number>();

/** Whether the user has deleted an item that the server still has. */
export const isBeingDeleted = (id: number) => unsent.get(id) === 'deleted';

/** Checks, unchecks or deletes an item. */
export function changeItem(id: number, state: ItemState) {
  keep((states) => states.set(id, state));
  if (sending.has(id)) patchLocally(() => showState(id, state));
  else void deliver(id, state);
}

async function deliver(id: number, first: ItemState) {
  let state = first; // the last one that was sent
  let isSent = false;
  let pause = PAUSE;
  const send = async () => {
    sending.add(id);
    try {
      for (;;) {
        await waitUntilOnline();
        // The user may have tapped again since, or another window has sent it.
        const wanted = readUnsent().get(id);
        if (wanted === undefined || (isSent && wanted === state)) return;
        state = wanted;
        isSent = await sendState(id, state);
        if (isSent) continue;
        await new Promise((next) => setTimeout(next, pause));
        pause = Math.min(2 * pause, LONGEST_PAUSE);
      }
    } finally {
      sending.delete(id);
      keep((states) => states.delete(id));
    }
  };
  try {
    await optimisticUpdate({
      apply: () => showState(id, unsent.get(id) ?? state),
      rollBack: () => state !== 'deleted' && showState(id, !state),
      send,
    });
    if (isSent) {
      const message = state === 'deleted' ? 'Successfully deleted' : 'Successfully toggled';
      showToast({ type: 'success', message });
    }
  } catch (error) {
    const isGone = failureOf(error) === 'missing'; // deleted on another phone
    if (isGone) showState(id, 'deleted');
    else void invalidate([queryKeys.shopIngredients]); // brings back what may not be deleted
    reportUnexpectedError('@groceryChanges', error);
    showFailure(state === 'deleted' ? 'Failed to delete' : 'Failed to toggle');
  }
}

const PAUSE = 1000; // ms between retries: the phone may show a connection that lets nothing through
const LONGEST_PAUSE = 120_000; // for a server in trouble

/** Resolves to false if the reply was lost. */
async function sendState(id: number, state: ItemState) {
  try {
    await (state === 'deleted' ? deleteShoppingItem(id) : checkShoppingItem(id, state));
    return true;
  } catch (error) {
    if (isUnanswered(error)) return false;
    // A deleted item may be gone already, and no longer needs its check mark.
    const isOver = state === 'deleted' ? failureOf(error) === 'missing' : isBeingDeleted(id);
    if (!isOver) throw error;
    return true;
  }
}

onSignIn('groceryChanges', () => {
  for (const [id, state] of readUnsent()) changeItem(id, state);
});
onSignOut('groceryChanges', () => {
  sending.clear();
  keep((states) => states.clear());
});
