/** As much of a browser's database as our stores use, with the faults that members meet. */
export function fakeIndexedDB() {
  // Rows belong to the database's name, not to a connection, so they are still there when a store
  // has lost its connection and opens anew.
  const databases = new Map<string, Map<string, string>>();
  // A test sets `full` to make writes fail and reads `opens` to learn how often a database was
  // asked for.
  const faults = { full: false, opens: 0 };
  // Each step takes one turn of the timer, so a test can stop between two steps by waiting that
  // many turns.
  const later = (work: () => void) => setTimeout(work, 0);

  function connection(rows: Map<string, string>) {
    let isClosed = false;
    const database: Record<string, unknown> = {
      createObjectStore: () => undefined,
      close: () => (isClosed = true),
      transaction() {
        if (isClosed) throw new Error('The connection is closed');
        const transaction: Record<string, (() => void) | Error | unknown> = { error: null };
        let change = () => {};
        transaction.commit = () => {};
        const request: { result: unknown } = { result: undefined };
        // Ends the transaction one turn later, when the caller has set its request and its
        // handlers; `idle` below is defined by then too.
        later(() => {
          // Only a write meets the full disk. It aborts before `change` runs, so the rows stay as
          // they were.
          if (faults.full && change !== idle) {
            transaction.error = new Error('QuotaExceededError');
            (transaction.onabort as () => void)();
            return;
          }
          change();
          (transaction.oncomplete as () => void)();
        });
        const idle = () => {};
        // The result is there at once, but the write waits for the end of the transaction. One
        // transaction carries one request: a second would replace the first one's write.
        const run = (result: () => unknown, write: () => void = idle) => {
          change = write;
          request.result = result();
          return request;
        };
        transaction.objectStore = () => ({
          get: (key: string) => run(() => rows.get(key)),
          getAllKeys: () => run(() => [...rows.keys()]),
          put: (value: string, key: string) =>
            run(
              () => key,
              () => rows.set(key, value),
            ),
          delete: (key: string) =>
            run(
              () => undefined,
              () => rows.delete(key),
            ),
        });
        return transaction;
      },
    };
    return database;
  }

  // Kept in the order of opening, so that a test can call the handlers a store has set on them.
  const connections: Record<string, unknown>[] = [];
  const open = (name: string) => {
    faults.opens += 1;
    // Asked before the name is entered below, or no database would ever count as new.
    const isNew = !databases.has(name);
    const rows = databases.get(name) ?? new Map<string, string>();
    databases.set(name, rows);
    const result = connection(rows);
    connections.push(result);
    const request: Record<string, unknown> = { result, transaction: null };
    const succeed = () => {
      Object.assign(request, { readyState: 'done', transaction: null });
      (request.onsuccess as (() => void) | undefined)?.();
    };
    later(() => {
      if (!isNew) return succeed();
      // While its tables are made, the request counts as done, but the database takes no other work.
      const { transaction } = result;
      // A store that takes "done" for ready and starts its work now fails here.
      result.transaction = () => {
        throw new Error('A version change transaction is running');
      };
      // Done, yet with a transaction: the one state in which a store must go on waiting for
      // onsuccess.
      Object.assign(request, { readyState: 'done', transaction: {} });
      (request.onupgradeneeded as () => void)();
      later(() => {
        result.transaction = transaction;
        succeed();
      });
    });
    return request;
  };
  return { indexedDB: { open } as unknown as IDBFactory, faults, connections };
}
