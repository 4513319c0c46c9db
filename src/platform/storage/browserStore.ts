import type { Storage } from './contract';

const table = 'entries';

declare global {
  /** Begun by the page itself (public/index.html), which is there long before the client's code. */
  var openingStores: Partial<Record<string, IDBOpenDBRequest>> | undefined;
}

/** Each is taken once: a connection that was lost has to be opened anew. */
function takeOpening(name: string): IDBOpenDBRequest | undefined {
  const request = globalThis.openingStores?.[name];
  delete globalThis.openingStores?.[name];
  return request;
}

/** A store of its own in the browser's database; it holds entries far beyond the 5 MB of localStorage. */
export function createBrowserStore(name: string): Storage {
  let opening: Promise<IDBDatabase> | undefined;

  const open = () =>
    new Promise<IDBDatabase>((resolve, reject) => {
      const begun = takeOpening(name);
      const request = begun ?? indexedDB.open(name, 1);
      if (!begun) request.onupgradeneeded = () => request.result.createObjectStore(table);
      const settle = () => {
        if (request.error) {
          reject(request.error);
          return;
        }
        const database = request.result;
        const forget = () => (opening = undefined);
        database.onclose = forget;
        database.onversionchange = () => {
          database.close();
          forget();
        };
        resolve(database);
      };
      // On a first visit it counts as done while its table is still being made.
      if (request.readyState === 'done' && !request.transaction) settle();
      else request.onsuccess = request.onerror = settle;
    });

  async function run<T>(
    mode: IDBTransactionMode,
    work: (entries: IDBObjectStore) => IDBRequest<T>,
  ): Promise<T> {
    opening ??= open().catch((error: unknown) => {
      opening = undefined;
      throw error;
    });
    const database = await opening;
    return new Promise((resolve, reject) => {
      const transaction = database.transaction(table, mode);
      const request = work(transaction.objectStore(table));
      // Said outright, a write still happens when the page is closed right after it. Reading ends by itself: said here,
      // it would end before a long entry is there.
      if (mode === 'readwrite') transaction.commit();
      // Only a finished transaction is kept: a full disk shows itself after the request.
      transaction.oncomplete = () => resolve(request.result);
      transaction.onabort = () => reject(transaction.error ?? request.error);
    });
  }

  return {
    getItem: async (key) =>
      ((await run('readonly', (entries) => entries.get(key))) as string | undefined) ?? null,
    setItem: async (key, value) => void (await run('readwrite', (entries) => entries.put(value, key))),
    removeItem: (key) => run('readwrite', (entries) => entries.delete(key)),
    getAllKeys: async () => (await run('readonly', (entries) => entries.getAllKeys())).map(String),
  };
}
