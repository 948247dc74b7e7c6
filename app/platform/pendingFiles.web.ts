/*
 * Keeps the files of unsent messages in IndexedDB, as blobs with the given name as key. Each
 * operation goes through `inStore`, which opens the database for a single transaction and closes
 * it afterwards, even after a failure.
 */
import type * as onPhones from './pendingFiles';

const STORE = 'files';

/** IndexedDB, for what is too large for local storage. */
function open() {
  return new Promise<IDBDatabase>((resolve, reject) => {
    const request = indexedDB.open('unsent', 1);
    // Runs only when the browser has no such database yet. The store has no key path, so `put`
    // needs the name as a separate key.
    request.onupgradeneeded = () => request.result.createObjectStore(STORE);
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}

async function inStore<Result>(
  mode: IDBTransactionMode,
  act: (files: IDBObjectStore) => IDBRequest<Result>
) {
  const database = await open();
  try {
    return await new Promise<Result>((resolve, reject) => {
      const transaction = database.transaction(STORE, mode);
      const request = act(transaction.objectStore(STORE));
      // Waits for the transaction, not just the request: a write can still be undone after its
      // request has succeeded.
      transaction.oncomplete = () => resolve(request.result);
      transaction.onabort = () => reject(transaction.error); // a full disk ends up here
    });
  } finally {
    database.close();
  }
}

/** Blob URLs end with the page. */
export const pendingFileAddress: typeof onPhones.pendingFileAddress = () => '';

export const savePendingFile: typeof onPhones.savePendingFile = async (name, file) => {
  // Read before the transaction begins, because IndexedDB ends one that has no requests left while
  // other work is awaited.
  const content = await (await fetch(file)).blob();
  await inStore('readwrite', (files) => files.put(content, name));
};

export const findPendingFile: typeof onPhones.findPendingFile = async (name) => {
  const content = await inStore<Blob | undefined>('readonly', (files) => files.get(name));
  // Undefined for an unknown name; otherwise a new blob URL, valid in this page.
  return content && URL.createObjectURL(content);
};

export const deletePendingFile: typeof onPhones.deletePendingFile = async (name) => {
  await inStore('readwrite', (files) => files.delete(name));
};
