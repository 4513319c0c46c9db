/**
 * How workflows wait for actions. Every helper holds the same promises:
 * - a run belongs to the login that started it: it ends when the member signs out or is somebody else,
 *   so no late reply reaches another member's store;
 * - an error in one run is reported, becomes the given failure action and leaves every other workflow
 *   running.
 * They differ in what a further action does to a run that is still under way.
 */
import type { Task } from 'redux-saga';
import type { Action, UnknownAction } from 'redux';
import { call, cancel, delay, fork, put, race, take } from 'typed-redux-saga';

import { crashReports } from '@/platform/crashReports/crashReports';
import { currentLogin } from '@/store/instance';

import { EverydayFailure } from './everydayFailure';

export type Worker<A extends UnknownAction> = (action: A) => Generator<unknown, unknown>;

interface WatchOptions<A extends UnknownAction> {
  /** The action that tells the store of a failure. Gets the error and the action that was handled. */
  failed?: (error: unknown, action: A) => UnknownAction | undefined;
  /** Runs with the same key replace or refuse one another; others don't touch each other. */
  key?: (action: A) => string | number;
  /** Whether a run is never replaced, such as a purchase among readings: what comes meanwhile is ignored. */
  isPurchase?: (action: A) => boolean;
  /** For work that has to outlive the login it started in, such as signing in or out. */
  outlivesLogin?: boolean;
}

type Types = string | readonly string[];

const matches = (types: Types) => (action: Action) =>
  typeof types === 'string' ? action.type === types : types.includes(action.type);

/** Runs work that must not outlive the login in force now. */
export function* withinLogin<R>(work: () => Generator<unknown, R>): Generator<unknown, R | undefined> {
  const login = currentLogin();
  const { result } = (yield* race({
    result: call(work as () => Generator<never, R>),
    ended: take(() => currentLogin() !== login),
  })) as { result?: R };
  return result;
}

/** One run of a worker: bound to its login, with its errors caught. */
export function* guarded<A extends UnknownAction>(
  worker: Worker<A>,
  action: A,
  { failed, outlivesLogin }: WatchOptions<A> = {},
): Generator<unknown, void> {
  const login = currentLogin();
  try {
    if (outlivesLogin) yield* call(worker as (action: A) => Generator<never, unknown>, action);
    else yield* withinLogin(() => worker(action));
  } catch (error) {
    // A refusal of the service is everyday business; anything else is a fault of ours.
    if (!isEveryday(error)) crashReports.report(error, { action: action.type });
    const failure = outlivesLogin || currentLogin() === login ? failed?.(error, action) : undefined;
    if (failure) yield* put(failure);
  }
}

const isEveryday = (error: unknown): boolean =>
  error instanceof EverydayFailure ||
  (typeof error === 'object' && error !== null && 'isAxiosError' in error);

/** One run at a time for each key: what comes meanwhile takes its place or is ignored. */
function* oneAtATime<A extends UnknownAction>(
  meanwhile: 'replace' | 'ignore',
  types: Types,
  worker: Worker<A>,
  options: WatchOptions<A>,
) {
  const running = new Map<string | number, { task: Task; stays: boolean }>();
  yield* fork(function* () {
    while (true) {
      const action = (yield* take(matches(types))) as A;
      const key = options.key?.(action) ?? '';
      const earlier = running.get(key);
      if (earlier?.task.isRunning()) {
        if (earlier.stays) continue;
        yield* cancel(earlier.task);
      }
      const stays = meanwhile === 'ignore' || Boolean(options.isPurchase?.(action));
      running.set(key, { task: yield* fork(guarded<A>, worker, action, options), stays });
    }
  });
}

/** For reading: a newer request replaces one that is still under way. */
export const onLatest = <A extends UnknownAction>(
  types: Types,
  worker: Worker<A>,
  options: WatchOptions<A> = {},
) => oneAtATime('replace', types, worker, options);

/** For writing: every request runs to its end, whatever comes after it. */
export function* onEvery<A extends UnknownAction>(
  types: Types,
  worker: Worker<A>,
  options: WatchOptions<A> = {},
) {
  yield* fork(function* () {
    while (true) {
      const action = (yield* take(matches(types))) as A;
      yield* fork(guarded<A>, worker, action, options);
    }
  });
}

/** Lets work wait for what was begun before it under the same key. */
export function turns() {
  const latest = new Map<string | number, Promise<void>>();
  return function* <R>(key: string | number, work: () => Generator<unknown, R>): Generator<unknown, R> {
    const before = latest.get(key);
    let end = () => {};
    latest.set(key, new Promise((resolve) => (end = resolve)));
    try {
      yield* call(() => before);
      return (yield* call(work as () => Generator<never, R>)) as R;
    } finally {
      end();
    }
  };
}

/** For writing whose order counts: each request waits for those before it that have the same key. */
export function* inTurn<A extends UnknownAction>(
  types: Types,
  worker: Worker<A>,
  options: WatchOptions<A> = {},
) {
  const takeTurn = turns();
  yield* onEvery<A>(types, (action) => takeTurn(options.key?.(action) ?? '', () => worker(action)), options);
}

/** For what must not happen twice (a purchase, a submission): ignored while one is under way. */
export const onFirst = <A extends UnknownAction>(
  types: Types,
  worker: Worker<A>,
  options: WatchOptions<A> = {},
) => oneAtATime('ignore', types, worker, options);

/** For requests that come in bursts: the last one runs once no other has come for `quiet` milliseconds. */
export function* afterQuiet<A extends UnknownAction>(
  quiet: number,
  types: Types,
  worker: Worker<A>,
  options: WatchOptions<A> = {},
) {
  yield* onLatest<A>(
    types,
    function* (action) {
      yield* delay(quiet);
      yield* call(worker as (action: A) => Generator<never, unknown>, action);
    },
    options,
  );
}
