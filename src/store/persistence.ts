/**
 * Keeps chosen slices of the store between runs, one entry for each.
 *
 * Nothing is written before everything has been read, and afterwards only slices that changed since:
 * so a slow or failed read can never overwrite what is stored, and a large slice costs nothing while
 * it stays as it is.
 */
import type { Store, UnknownAction } from 'redux';

import type { OtherWindows } from '@/platform/otherWindows/contract';
import { inTime } from '@/workflow/inTime';

import { entriesOf, readRest, takeMark, type Half, type Halves } from './halves';
import { fits, readEntry, writeEntry } from './keptEntry';

export const REHYDRATE = 'persist/REHYDRATE';

interface KeyValueStorage {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
}

interface SecretStorage {
  get(key: string): Promise<string | null>;
  set(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
}

type Slice = Record<string, unknown>;
type State = Record<string, Slice>;

export interface Plan {
  version?: number;
  /** Fields with a snapshot of their own, and its key. */
  apart?: Readonly<Record<string, string>>;
  /** How such fields are cut in two, if they are long. */
  halves?: Halves;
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
  otherWindows: OtherWindows;
  report: (error: unknown) => void;
  quietMs?: number;
  readTimeoutMs?: number;
}

interface Persistor {
  isRestored(): boolean;
  subscribe(listener: () => void): () => void;
  /** Writes at once whatever has changed. */
  flush(): Promise<void>;
  /** Ends once all that the first screen needs stands in the store. */
  start(): Promise<void>;
  /** Brings the rest, once something is painted. */
  complete(): Promise<void>;
}

/** Whose data the other slices hold; of all secrets, only its own are a login. */
const loginSlice = 'login';
const installedKey = 'root/installed';
const entryKey = (slice: string) => `root/${slice}`;
/** What windows tell each other when somebody signs in or out: before it is stored, and afterwards. */
const news = { loginChanges: 'login changes', loginChanged: 'login changed' } as const;
/** After this time, a window that only said the first is taken for closed. */
const newsMs = 3000;

const secretKey = (slice: string, field: string) => `${slice}.${field}`;

const without = (slice: Slice, fields: readonly string[]) =>
  Object.fromEntries(Object.entries(slice).filter(([field]) => !fields.includes(field)));

export function createPersistor(store: Store, options: Options): Persistor {
  const { storage, secrets, otherWindows, report, quietMs = 1000, readTimeoutMs } = options;
  const plans = Object.entries(options.plans) as [string, Plan][];
  const stateNow = () => store.getState() as State;
  const saved: Partial<State> = {};
  const savedSecrets: Record<string, string | undefined> = {};
  /** The login that the other slices belong to. */
  let login: unknown;
  /** Another window has another login: whatever this one holds is the former member's. */
  let isOutdated = false;
  /** What waits for its other half. */
  const halves: Half[] = [];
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

  const readRestOf = (half: Half) => read(readRest(storage.getItem, half, options.plans[half.name]?.version));

  async function readSlice(name: string, plan: Plan): Promise<Slice | null> {
    const [texts, values] = await Promise.all([
      Promise.all([entryKey(name), ...Object.values(plan.apart ?? {})].map(storage.getItem)),
      Promise.all((plan.secrets ?? []).map((field) => secrets.get(secretKey(name, field)))),
    ]);
    const stored: Slice = {};
    const cut: Half[] = [];
    for (const [index, text] of texts.entries()) {
      if (!text) continue;
      const entry = readEntry(text, plan.version);
      const mark = takeMark(entry);
      const [field, key] = Object.entries(plan.apart ?? {})[index - 1] ?? [];
      if (mark && field && key) cut.push({ name, field, key, mark });
      Object.assign(stored, entry);
    }
    for (const half of cut) {
      if (plan.halves?.needsRest(stored as never, half.field)) {
        stored[half.field] = plan.halves.complete(stored[half.field], await readRestOf(half));
      } else halves.push(half);
    }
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

  /** Gives the slices that couldn't be read; their entries stay as they are while the same login holds. */
  async function restore(): Promise<string[]> {
    // Side by side: every read has to wait for the device, and the first screen for all of them.
    const [installed, ...found] = await Promise.all([
      read(storage.getItem(installedKey)),
      ...plans.map(([name, plan]) => read(readSlice(name, plan))),
    ]);
    if (installed === null) writing = forgetFormerOwner().catch(report);
    let unread = plans.filter((_, index) => found[index] === undefined).map(([name]) => name);
    // Without their login, nobody's profile and lists may wait for whoever signs in next.
    const isLoginUnread = unread.includes(loginSlice);
    if (isLoginUnread) unread = plans.map(([name]) => name);
    const slices = installed === null || isLoginUnread ? [] : found;
    const payload: State = {};
    const apart: [string, State][] = [];
    plans.forEach(([name, plan], index) => {
      const initial = stateNow()[name] ?? {};
      const stored = slices[index];
      if (!stored || !fits(initial, stored)) return;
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
    return unread;
  }

  /** One at a time, each as soon as it is there. */
  async function completeHalf(half: Half): Promise<void> {
    const { name, field, key } = half;
    const rest = await readRestOf(half);
    const slice = stateNow()[name];
    const value = slice && options.plans[name]?.halves?.complete(slice[field], rest);
    if (!slice || value === slice[field]) return;
    const wasSaved = saved[name]?.[field] === slice[field];
    const payload = { [name]: { ...slice, [field]: value } };
    store.dispatch({ type: REHYDRATE, key, payload } satisfies RehydrateAction);
    if (wasSaved && rest !== undefined) saved[name] = { ...saved[name], [field]: value };
  }

  async function writeSlice(name: string, plan: Plan, slice: Slice): Promise<void> {
    const apart = Object.entries(plan.apart ?? {});
    const kept = without(slice, [
      ...(plan.secrets ?? []),
      ...(plan.memoryOnly ?? []),
      ...apart.map(([field]) => field),
    ]);
    const entries: [string, string | null][] = [[entryKey(name), writeEntry(kept, plan.version)]];
    for (const place of apart) {
      const [field, key] = place;
      if (saved[name] && slice[field] === saved[name][field]) continue;
      if (plan.halves) entries.push(...entriesOf(plan.halves, slice, place, plan.version));
      else entries.push([key, writeEntry({ [field]: slice[field] }, plan.version)]);
    }
    if (!isOutdated) {
      await Promise.all(
        entries.map(([key, text]) => (text === null ? storage.removeItem(key) : storage.setItem(key, text))),
      );
    }
    for (const field of plan.secrets ?? []) {
      const key = secretKey(name, field);
      const value = typeof slice[field] === 'string' ? slice[field] : undefined;
      if ((saved[name] && value === savedSecrets[key]) || isOutdated) continue;
      await (value === undefined ? secrets.remove(key) : secrets.set(key, value));
      savedSecrets[key] = value;
    }
  }

  /** What lives in memory only may change every second without a write. */
  function isSaved([name, { memoryOnly = [] }]: [string, Plan]): boolean {
    const [before, now] = [saved[name], stateNow()[name]];
    if (now === before) return true;
    if (!now || !before) return false;
    const isSame = Object.keys({ ...before, ...now }).every(
      (field) => now[field] === before[field] || memoryOnly.includes(field),
    );
    if (isSame) saved[name] = now;
    return isSame;
  }

  async function writeIfChanged([name, plan]: [string, Plan]): Promise<void> {
    const slice = stateNow()[name];
    if (!slice || isSaved([name, plan])) return;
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
    if (restored && !isOutdated) writing = writing.then(writeChanged);
    return writing;
  }

  /** A page that is being closed has no time for the end of what is being written. */
  function flushAtOnce(): void {
    if (restored && !isOutdated) writing = Promise.all([writing, writeChanged()]).then(() => undefined);
  }

  const loginNow = () => stateNow()[loginSlice]?.token ?? undefined;

  const hasNewSecrets = ([name, plan]: [string, Plan]) =>
    (plan.secrets ?? []).some(
      (field) => (stateNow()[name]?.[field] ?? undefined) !== savedSecrets[secretKey(name, field)],
    );

  /** Writes every slice, changed or not: what lies there is another member's, perhaps from another window. */
  async function changeLogin(): Promise<void> {
    login = loginNow();
    for (const [name] of plans) delete saved[name];
    otherWindows.tell(news.loginChanges);
    await flush();
    otherWindows.tell(news.loginChanged);
  }

  function onChange(): void {
    if (isOutdated || plans.every(isSaved)) return;
    // A login must outlive a crash right after it, and a sign-out must leave nothing behind.
    if (loginNow() !== login) void changeLogin();
    else if (plans.some(hasNewSecrets)) void flush();
    else timer ??= setTimeout(() => void flush(), quietMs);
  }

  otherWindows.onNews((told) => {
    isOutdated = true;
    if (told === news.loginChanged) otherWindows.startAnew();
    else setTimeout(() => otherWindows.startAnew(), newsMs);
  });

  return {
    isRestored: () => restored,
    subscribe(listener) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    flush,
    async start() {
      const unread = await restore();
      for (const plan of plans) {
        const [name] = plan;
        // Secrets that nobody has any more couldn't be removed in their time: that is tried again.
        if (unread.includes(name) || !hasNewSecrets(plan)) saved[name] = stateNow()[name];
      }
      login = loginNow();
      restored = true;
      onChange();
      store.subscribe(onChange);
      options.onLeavingForeground(flushAtOnce);
      listeners.forEach((listener) => listener());
    },
    async complete() {
      for (const half of halves.splice(0)) await completeHalf(half);
    },
  };
}
