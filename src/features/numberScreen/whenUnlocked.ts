import { select, spawn, take } from 'typed-redux-saga';

import { withinLogin } from '@/workflow/watch';

import { ActionType } from './actions';
import { isClosedSelector } from './selectors';

/** Ends once the passcode has been entered, at once where none is asked for. */
export function* untilUnlocked() {
  while (yield* select(isClosedSelector)) {
    yield* take(ActionType.ChangeStatusRequested);
  }
}

/**
 * For alerts of what goes on behind the passcode: shown at once, or after it, and never to another member. Whoever
 * asks for it goes on meanwhile.
 */
export function* whenUnlocked(show: () => void) {
  yield* spawn(withinLogin, function* () {
    yield* untilUnlocked();
    show();
  });
}
