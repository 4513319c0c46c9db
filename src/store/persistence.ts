/**
 * Keeps chosen slices of the store between runs, one entry for each.
 *
 * Nothing is written before everything has been read, and afterwards only slices that changed since:
 * so a slow or failed read can never overwrite what is stored, and a large slice costs nothing while
 * it stays as it is.
 */
import type { Store, UnknownAction } from 'redux';

import { inTime } from '@/workflow/inTime';

export const REHYDRATE = 'persist/REHYDRATE';

export interface KeyValueStorage {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
}

export interface SecretStorage {
  get(key: string): Promise<string | null>;
  set(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
}

type Slice = Record<string, unknown>;
type State = Record<string, Slice>;

export interface Plan {
  /** Fields with a snapshot of their own, and its key. */
  apart?: Readonly<Record<string, string>>;
  secrets?: readonly string[];
  memoryOnly?: readonly string[];
  restored?: (slice: never) => unknown;
}

export interface RehydrateAction extends UnknownAction {
  type: typeof REHYDRATE;
  key: string;
  payload: Record<string, unknown>;
}

interface Options {
  storage: KeyValueStorage;
  secrets: SecretStorage;
  plans: Record<string, Plan | undefined>;
  /** Calls back when the client leaves the foreground: the last moment at which writing is sure. */
  onLeavingForeground: (listener: () => void) => () => void;
  report: (error: unknown) => void;
  quietMs?: number;
  readTimeoutMs?: number;
}

export interface Persistor {
  isRestored(): boolean;
  subscribe(listener: () => void): () => void;
  /** Writes at once whatever has changed. */
  flush(): Promise<void>;
  /** Ends once all that was read stands in the store. */
  start(): Promise<void>;
}

const installedKey = 'root/installed';
const entryKey = (slice: string) => `root/${slice}`;
const secretKey = (slice: string, field: string) => `${slice}.${field}`;

const without = (slice: Slice, fields: readonly string[]) =>
  Object.fromEntries(Object.entries(slice).filter(([field]) => !fields.includes(field)));

export function createPersistor(store: Store, options: Options): Persistor {
  const { storage, secrets, report, quietMs = 1000, readTimeoutMs } = options;
  const plans = Object.entries(options.plans) as [string, Plan][];
  const stateNow = () => store.getState() as State;
  const saved: Partial<State> = {};
  const savedSecrets: Record<string, string | undefined> = {};
  /** Slices whose entries couldn't be read; they stay as they are while the same login holds. */
  let unread: string[] = [];
  const listeners = new Set<() => void>();
  let restored = false;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let writing: Promise<void> = Promise.resolve();

  /** A read that fails or hangs counts as nothing stored, for this run only. */
  async function read<T>(work: Promise<T>): Promise<T | undefined> {
    try {
      return await inTime(work, readTimeoutMs);
    } catch (error) {
      report(error);
      return undefined;
    }
  }

  async function readSlice(name: string, plan: Plan): Promise<Slice | null> {
    const [texts, values] = await Promise.all([
      Promise.all([entryKey(name), ...Object.values(plan.apart ?? {})].map(storage.getItem)),
      Promise.all((plan.secrets ?? []).map((field) => secrets.get(secretKey(name, field)))),
    ]);
    const stored: Slice = {};
    for (const text of texts) if (text) Object.assign(stored, JSON.parse(text));
    (plan.secrets ?? []).forEach((field, index) => {
      const value = values[index] ?? undefined;
      savedSecrets[secretKey(name, field)] = value;
      if (value !== undefined) stored[field] = value;
    });
    return Object.keys(stored).length > 0 ? stored : null;
  }

  /** Secure storage can outlive an uninstall: without a snapshot beside them, old secrets are no login. */
  async function forgetFormerOwner(): Promise<void> {
    for (const key of Object.keys(savedSecrets)) {
      if (savedSecrets[key] !== undefined) await secrets.remove(key);
      delete savedSecrets[key];
    }
    await storage.setItem(installedKey, '1');
  }

  async function restore(): Promise<void> {
    // Side by side: every read has to wait for the device, and the first screen for all of them.
    const [installed, ...found] = await Promise.all([
      read(storage.getItem(installedKey)),
      ...plans.map(([name, plan]) => read(readSlice(name, plan))),
    ]);
    if (installed === null) writing = forgetFormerOwner().catch(report);
    unread = plans.filter((_, index) => found[index] === undefined).map(([name]) => name);
    // Without their login, nobody's profile and lists may wait for whoever signs in next.
    const isLoginUnread = plans.some(([name, { secrets: kept }]) => kept && unread.includes(name));
    if (isLoginUnread) unread = plans.map(([name]) => name);
    const slices = installed === null || isLoginUnread ? [] : found;
    const payload: State = {};
    const apart: [string, State][] = [];
    plans.forEach(([name, plan], index) => {
      const initial = stateNow()[name] ?? {};
      const stored = slices[index];
      if (!stored) return;
      const slice = { ...initial, ...without(stored, plan.memoryOnly ?? []) };
      try {
        payload[name] = (plan.restored ? plan.restored(slice as never) : slice) as Slice;
      } catch (error) {
        report(error); // Stored by a version that wrote it differently: this slice starts afresh.
        return;
      }
      for (const [field, key] of Object.entries(plan.apart ?? {})) {
        if (field in stored) apart.push([key, { [name]: { ...initial, [field]: slice[field] } }]);
      }
    });
    // "root" comes last: whoever waits for it finds everything in place.
    for (const [key, part] of [...apart, ['root', payload] as const]) {
      store.dispatch({ type: REHYDRATE, key, payload: part } satisfies RehydrateAction);
    }
  }

  async function writeSlice(name: string, plan: Plan, slice: Slice): Promise<void> {
    const apart = Object.entries(plan.apart ?? {});
    const kept = without(slice, [
      ...(plan.secrets ?? []),
      ...(plan.memoryOnly ?? []),
      ...apart.map(([field]) => field),
    ]);
    await storage.setItem(entryKey(name), JSON.stringify(kept));
    for (const [field, key] of apart) {
      if (slice[field] !== saved[name]?.[field])
        await storage.setItem(key, JSON.stringify({ [field]: slice[field] }));
    }
    for (const field of plan.secrets ?? []) {
      const key = secretKey(name, field);
      const value = typeof slice[field] === 'string' ? slice[field] : undefined;
      if (value === savedSecrets[key]) continue;
      await (value === undefined ? secrets.remove(key) : secrets.set(key, value));
      savedSecrets[key] = value;
    }
  }

  async function writeIfChanged([name, plan]: [string, Plan]): Promise<void> {
    const slice = stateNow()[name];
    if (!slice || slice === saved[name]) return;
    try {
      await writeSlice(name, plan, slice);
      saved[name] = slice;
    } catch (error) {
      report(error); // The slice still counts as changed, so the next write tries again.
    }
  }

  /** All at once: a page that is being closed has no time for one after the other. */
  const writeChanged = async () => void (await Promise.all(plans.map(writeIfChanged)));

  function flush(): Promise<void> {
    clearTimeout(timer);
    timer = undefined;
    if (restored) writing = writing.then(writeChanged);
    return writing;
  }

  const secretsChanged = () =>
    plans.some(([name, plan]) =>
      (plan.secrets ?? []).some(
        (field) => (stateNow()[name]?.[field] ?? undefined) !== savedSecrets[secretKey(name, field)],
      ),
    );

  function onChange(): void {
    if (!plans.some(([name]) => stateNow()[name] !== saved[name])) return;
    // A login must outlive a crash right after it, and a sign-out must leave nothing behind.
    if (secretsChanged()) {
      // Another login is here: what couldn't be read is an earlier one's.
      for (const name of unread.splice(0)) delete saved[name];
      void flush();
    } else timer ??= setTimeout(() => void flush(), quietMs);
  }

  return {
    isRestored: () => restored,
    subscribe(listener) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    flush,
    async start() {
      await restore();
      for (const [name] of plans) saved[name] = stateNow()[name];
      restored = true;
      store.subscribe(onChange);
      options.onLeavingForeground(() => void flush());
      listeners.forEach((listener) => listener());
    },
  };
}
