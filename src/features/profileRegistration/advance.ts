import { put, select } from 'typed-redux-saga';

import { goToNextStep } from './actions';
import { inProgressSelector, stepSelector } from './selectors';
import { ProfileRegistrationEndStep, Step } from './steps';

/** After something was saved: on to the next step, unless the profile is complete already. */
export function* advance() {
  if (!(yield* select(inProgressSelector))) return;
  const next = ((yield* select(stepSelector)) ?? 0) + 1;
  yield* put(goToNextStep(next > ProfileRegistrationEndStep ? Step.Finish : next));
}
