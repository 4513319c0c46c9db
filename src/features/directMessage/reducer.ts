import type { UnknownAction } from 'redux';

import type { Failure } from '@/api/envelope';

import { ActionType, type DirectMessageAction } from './actions';

/** The latest chat that was opened without waiting for a like in return. */
export interface DirectMessageState {
  requesting?: boolean;
  targetUserId?: number;
  roomId?: string;
  completion?: boolean;
  error?: Failure | true;
}

const initialState: DirectMessageState = {};

export function directMessageReducer(state = initialState, unknown: UnknownAction): DirectMessageState {
  const action = unknown as DirectMessageAction;
  /** The member has gone on to another one since. */
  const isOld = (targetUserId?: number) => targetUserId !== undefined && targetUserId !== state.targetUserId;

  switch (action.type) {
    case ActionType.SendDirectMessageRequest:
      return { requesting: true, targetUserId: action.targetUserId };
    case ActionType.SendDirectMessageFailure:
      if (isOld(action.targetUserId)) return state;
      return { ...state, requesting: false, error: action.error ?? true };
    case ActionType.SendDirectMessageSuccess:
      if (isOld(action.targetUserId)) return state;
      return { ...state, requesting: false, roomId: action.roomId, completion: true };
    case ActionType.ResetDirectMessage:
      return initialState;
    default:
      return state;
  }
}
