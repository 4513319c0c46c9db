import type { UnknownAction } from 'redux';
import { put } from 'typed-redux-saga';

import { getState } from '@/store/instance';
import type { Worker } from '@/workflow/watch';

import { visitSelector } from './selectors';

export const visitNow = () => visitSelector(getState());

/** A worker whose outcome counts within its own visit: afterwards it neither changes nor says anything. */
export const duringVisit = <A extends UnknownAction>(
  work: (action: A, isOver: () => boolean) => Generator<unknown, UnknownAction | undefined>,
): Worker<A> =>
  function* (action) {
    const visit = visitNow();
    const isOver = () => visitNow() !== visit;
    try {
      const outcome = yield* work(action, isOver);
      if (outcome && !isOver()) yield* put(outcome);
    } catch (error) {
      if (!isOver()) throw error;
    }
  };
