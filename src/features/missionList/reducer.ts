import type { UnknownAction } from 'redux';

import { ActionType, type MissionListAction } from './actions';
import type { UserMissionRecord } from './records';

/** The member's missions, in the service's order. */
export interface MissionListState {
  requesting: boolean;
  failed: boolean;
  /** The service has told which missions there are, if any. */
  succeeded: boolean;
  userMissions: readonly UserMissionRecord[];
}

const initialState: MissionListState = {
  requesting: false,
  failed: false,
  succeeded: false,
  userMissions: [],
};

export function missionListReducer(state = initialState, unknown: UnknownAction): MissionListState {
  const action = unknown as MissionListAction;
  switch (action.type) {
    case ActionType.FetchUserMissionsRequested:
      return { ...state, requesting: true, failed: false };
    case ActionType.FetchUserMissionsSucceeded:
      return { requesting: false, failed: false, succeeded: true, userMissions: action.userMissions };
    case ActionType.FetchUserMissionsFailed:
      return { ...state, requesting: false, failed: true };
    default:
      return state;
  }
}
