import type { UnknownAction } from 'redux';

import { ActionType, type setIsMigrated } from './actions';

export interface MigrationState {
  isMigrated: boolean;
}

const initialState: MigrationState = { isMigrated: false };

export function migrationReducer(state = initialState, action: UnknownAction): MigrationState {
  return action.type === ActionType.SetIsMigrated
    ? { ...state, isMigrated: (action as ReturnType<typeof setIsMigrated>).payload.isMigrated }
    : state;
}
