import { isAxiosError } from 'axios';
import { cancelled, put, select } from 'typed-redux-saga';

import { isUnanswered, refusalOf } from '@/api/envelope';
import { fetchMyProfileRequested } from '@/features/mainUserProfile/actions';
import type { RootState } from '@/store/rootReducer';

import { Unsure } from './tellFailure';

interface Options {
  /** It may have cost points or the like: the own profile is fetched afterwards, whatever the end. */
  costs?: boolean;
  /** It can be done only once, so a refusal may mean that an earlier try has worked. */
  isOnce?: boolean;
  /** Nobody could tell what became of the last try: until it is known, a refusal of this one tells nothing. */
  isInDoubt?: boolean;
  /** Where members see for themselves whether it worked, as a text within a sentence; without it they have to wait. */
  where?: string;
}

/**
 * Makes a change that must not be made twice, and finds out what became of it: an answer may get lost on its way
 * although the service did what was asked. `look` then asks what the service holds and gives the same value as proof,
 * or undefined: a state that only this change brings about. Without proof the error is thrown as it came; where nobody
 * can tell, `Unsure`. It never speaks: its calls are `quiet`, and the worker's `failed` tells the member.
 */
export function* makeSure<T>(
  make: () => Generator<unknown, T>,
  look: (() => Generator<unknown, T | undefined>) | undefined,
  { costs = false, isOnce = false, isInDoubt = false, where }: Options,
): Generator<unknown, T> {
  const isConnected = ({ netInfo }: RootState) => netInfo.isConnected;
  const wasConnected = yield* select(isConnected);
  try {
    return yield* make();
  } catch (error) {
    const isOpen = isUnanswered(error);
    // Offline, nothing leaves the phone; but it may hear late that its line is back.
    const isSilence = isAxiosError(error) && !error.response;
    if (isSilence && !wasConnected && !(yield* select(isConnected))) throw error;
    if (!isOpen && !((isOnce || isInDoubt) && refusalOf(error))) throw error;
    const unknown = isOpen || isInDoubt ? new Unsure(where) : error;
    if (!look) throw unknown;
    let proof: T | undefined;
    try {
      proof = yield* look();
    } catch {
      throw unknown;
    }
    if (proof === undefined) throw error;
    return proof;
  } finally {
    if (costs && !(yield* cancelled())) yield* put(fetchMyProfileRequested(true));
  }
}
