import { delay, race, take } from 'typed-redux-saga';

import { pauseAfter } from '@/workflow/pauseAfter';

import { ActionType } from './actions';

/**
 * Asks until there is an answer, for as long as an error lets it hope for one: ever less often, but at once when the line
 * is back.
 */
export function* askAgain<R>(
  ask: () => Generator<unknown, R>,
  goesOn: (error: unknown, failures: number) => boolean,
): Generator<unknown, R> {
  for (let failures = 1; ; failures += 1) {
    try {
      return yield* ask();
    } catch (error) {
      if (!goesOn(error, failures)) throw error;
    }
    yield* race({ pause: delay(pauseAfter(failures)), lineIsBack: take(ActionType.Online) });
  }
}
