/**
 * Check marks on the grocery list. Shops often have a bad connection, so a mark is optimistic and
 * stored on the device, also over restarts, until the server has it. Only a refusal rolls it back.
 */
import { checkShoppingItem } from '@/api/groceryList';
import { localStorageKeys } from '@/config/storageKeys';
import { failureOf, isUnanswered } from '@/models/http';
import type { ShoppingItem } from '@/models/records';
import { reportUnexpectedError, showFailure } from '@/services/failures';
import { onSignIn, onSignOut } from '@/services/session';
import { showToast } from '@/services/toast';
import { parseList } from '@/utils/parseList';
import { getLocalStorage, setLocalStorage } from '@/utils/storage';

import { optimisticUpdate, patchLocally } from './cache/optimisticUpdates';
import { patchRecords, withFields } from './cache/patchCache';
import { queryKeys } from './cache/queryKeys';
import { waitUntilOnline } from '../../services/waitUntilOnline';

/** The state that each item should have, until the server has it. */
const unsent = new Map<number, boolean>();
const keep = () => setLocalStorage(localStorageKeys.unsentChecks, JSON.stringify([...unsent]));

const setChecked = (id: number, is_checked: boolean) =>
  patchRecords<ShoppingItem>([queryKeys.shopIngredients], (item) =>
    item.id === id ? withFields(item, { is_checked }) : item
  );

const removeItem = (id: number) =>
  patchRecords<ShoppingItem>([queryKeys.shopIngredients], (item) => (item.id === id ? null : item));

export function checkItem(id: number, is_checked: boolean) {
  const isUnderWay = unsent.has(id);
  unsent.set(id, is_checked);
  keep();
  if (isUnderWay) patchLocally(() => setChecked(id, is_checked));
  else void deliver(id);
}

/** For an item that is gone. */
export function forgetCheck(id: number) {
  unsent.delete(id);
  keep();
}

async function deliver(id: number) {
  let onServer = !unsent.get(id);
  let pause = PAUSE;
  const apply = () => setChecked(id, unsent.get(id) ?? onServer);
  const send = async () => {
    let sent: boolean | undefined;
    try {
      for (;;) {
        await waitUntilOnline();
        const wanted = unsent.get(id); // the user may have tapped again since
        if (wanted === undefined || wanted === sent) return sent !== undefined;
        if (await isAnswered(checkShoppingItem(id, wanted))) sent = onServer = wanted;
        else {
          await new Promise((next) => setTimeout(next, pause));
          pause = Math.min(2 * pause, LONGEST_PAUSE);
        }
      }
    } finally {
      forgetCheck(id);
    }
  };
  try {
    const isSent = await optimisticUpdate({ apply, rollBack: apply, send });
    if (isSent) showToast({ type: 'success', message: 'Successfully toggled' });
  } catch (error) {
    if (failureOf(error) === 'missing') removeItem(id); // on another phone
    reportUnexpectedError('@groceryChecks', error);
    showFailure('Failed to toggle');
  }
}

const PAUSE = 5000; // ms between retries: the phone may show a connection that lets nothing through
const LONGEST_PAUSE = 120_000; // for a server in trouble

async function isAnswered(request: Promise<unknown>) {
  try {
    await request;
    return true;
  } catch (error) {
    if (!isUnanswered(error)) throw error;
    return false;
  }
}

onSignIn('groceryChecks', () => {
  const kept = parseList<[number, boolean]>(getLocalStorage(localStorageKeys.unsentChecks));
  for (const [id, is_checked] of kept) checkItem(id, is_checked);
});
onSignOut('groceryChecks', () => {
  unsent.clear();
  keep();
});
