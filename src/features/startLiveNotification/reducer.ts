import type { UnknownAction } from 'redux';

import { ActionType as LiveListActionType, type LiveListAction } from '@/features/liveList/actions';

import { ActionType, type StartLiveInfo, type StartLiveNotificationAction } from './actions';

/** Who has just gone live, until the member has seen to it. */
export interface StartLiveNotificationState {
  startLiveInfo?: StartLiveInfo;
}

const initialState: StartLiveNotificationState = {};

export function startLiveNotificationReducer(
  state = initialState,
  unknown: UnknownAction,
): StartLiveNotificationState {
  const action = unknown as StartLiveNotificationAction | LiveListAction;
  switch (action.type) {
    case ActionType.StartLiveNotification:
      return { startLiveInfo: action.payload };
    case LiveListActionType.RemoveLiveCast:
      return state.startLiveInfo?.userId === action.userId ? initialState : state;
    default:
      return state;
  }
}
