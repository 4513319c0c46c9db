import type { UnknownAction } from 'redux';

import { ActionType as Block, type BlockAction } from '@/features/block/actions';
import { withoutBlocked } from '@/features/block/withoutBlocked';
import { ActionType as LiveListActionType, type LiveListAction } from '@/features/liveList/actions';

import { ActionType, type StartLiveInfo, type StartLiveNotificationAction } from './actions';

/** Who has just gone live, until the member has seen to it. */
export interface StartLiveNotificationState {
  startLiveInfo?: StartLiveInfo;
}

const initialState: StartLiveNotificationState = {};

const removed = (state: StartLiveNotificationState, userId: number) =>
  state.startLiveInfo?.userId === userId ? initialState : state;

export function startLiveNotificationReducer(
  state = initialState,
  unknown: UnknownAction,
): StartLiveNotificationState {
  const action = unknown as StartLiveNotificationAction | LiveListAction | BlockAction;
  switch (action.type) {
    case ActionType.StartLiveNotification:
      return { startLiveInfo: action.payload };
    case LiveListActionType.RemoveLiveCast:
      return removed(state, action.userId);
    case Block.OperateBlockSuccess:
      return withoutBlocked({ removed }, state, action);
    default:
      return state;
  }
}
