/**
 * Reaches the one state store from code outside screens. It imports nothing at run time, so that any
 * unit may use it without an import cycle.
 */
import type { Store, UnknownAction } from 'redux';

import type { RootState } from './rootReducer';

let current: Store<RootState> | undefined;

export function attachStore(store: Store<RootState>): void {
  current = store;
}

function attached(): Store<RootState> {
  if (!current) throw new Error('The state store is used before it was created.');
  return current;
}

export function getState(): RootState {
  return attached().getState();
}

export function dispatch<A extends UnknownAction>(action: A): A {
  return attached().dispatch(action);
}

/** The token of the login that is in force now; everything that belongs to a member is bound to it. */
export function currentLogin(): string | undefined {
  return current?.getState().login.token;
}

/** The country whose service the member uses; nothing before one is chosen. */
export function currentCountry() {
  return current?.getState().welcome.status;
}
