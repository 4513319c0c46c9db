import { select, spawn, take } from 'typed-redux-saga';

import { withinLogin } from '@/workflow/watch';

import { ActionType, PasscodeStatus } from './actions';
import { passcodeStatusSelector } from './selectors';

/**
 * For alerts of what goes on behind the passcode: shown at once, or after it, and never to another member. Whoever
 * asks for it goes on meanwhile.
 */
export function* whenUnlocked(show: () => void) {
  yield* spawn(withinLogin, function* () {
    while ((yield* select(passcodeStatusSelector)) === PasscodeStatus.Locked) {
      yield* take(ActionType.ChangeStatusRequested);
    }
    show();
  });
}
