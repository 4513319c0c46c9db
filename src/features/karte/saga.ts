import { call } from 'typed-redux-saga';

import { Karte } from './karte';

/** Nobody waits for the variables: whoever reads one before it is there gets its default. */
export function* KarteSaga() {
  try {
    yield* call(Karte.fetchVariables);
  } catch {
    // The next start asks again.
  }
}
