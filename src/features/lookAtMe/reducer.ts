import type { ImageSourcePropType } from 'react-native';
import type { UnknownAction } from 'redux';

import type { Failure } from '@/api/envelope';
import type { Gender } from '@/api/gender';

import { ActionType, type LookAtMeAction } from './actions';

interface Looks {
  profileImage?: ImageSourcePropType;
  gender?: Gender;
}

/** Super likes: likes that carry a message. Those being sent, and the form that they are written in. */
export interface LookAtMeState {
  /** Whom the super likes under way are for. */
  underWay: readonly number[];
  requesting?: boolean;
  /** The latest one arrived, and the form hasn't been opened since. */
  completion?: boolean;
  /** Whom the latest one was for. */
  targetUserId?: number;
  /** Several members got theirs at once. */
  superLikeSummaryCompletion?: boolean;
  error?: Failure | true;

  /** The form is open. */
  visible: boolean;
  /** For whom it is: one member or several. */
  lookAtMeFormProp?: Looks & { userId: number; genreId?: number; from?: string };
  lookAtMeSummaryFormProp?: Looks & { userIds: readonly number[] };
}

const initialState: LookAtMeState = { underWay: [], visible: false };

/** One of several may end: the others are still waited for. */
function ended(state: LookAtMeState, userIds: readonly number[]): LookAtMeState {
  const underWay = state.underWay.filter((userId) => !userIds.includes(userId));
  return { ...state, underWay, requesting: underWay.length > 0 };
}

const started = (state: LookAtMeState, userIds: readonly number[]): LookAtMeState => ({
  ...state,
  requesting: true,
  underWay: [...state.underWay, ...userIds],
});

export function lookAtMeReducer(state = initialState, unknown: UnknownAction): LookAtMeState {
  const action = unknown as LookAtMeAction;
  switch (action.type) {
    case ActionType.LookAtMeRequest:
      return { ...started(state, [action.targetUserId]), targetUserId: action.targetUserId };
    case ActionType.LookAtMeFailure: {
      const { targetUserId = state.targetUserId, error = true } = action;
      return { ...ended(state, [targetUserId ?? 0]), error };
    }
    case ActionType.LookAtMeSuccess: {
      const { targetUserId = state.targetUserId } = action;
      return { ...ended(state, [targetUserId ?? 0]), targetUserId, completion: state.requesting };
    }

    case ActionType.LookAtMeSummaryRequest:
      return started(state, action.targetUserIds);
    case ActionType.LookAtMeSummaryFailure:
      return { ...state, underWay: [], requesting: false, error: action.error ?? true };
    case ActionType.LookAtMeSummarySuccess:
      return { ...state, underWay: [], requesting: false, superLikeSummaryCompletion: true };

    case ActionType.ChangeLookAtMeFormVisible: {
      const { userId, profileImage, gender, genreId, from } = action;
      if (!userId) return { ...state, visible: false, completion: false };
      const lookAtMeFormProp = { userId, profileImage, gender, genreId, from };
      return { ...state, visible: true, completion: false, lookAtMeFormProp };
    }
    case ActionType.ChangeLookAtMeSummaryFormVisible: {
      const { userIds, profileImage, gender } = action;
      return {
        ...state,
        visible: userIds.length > 0,
        lookAtMeFormProp: undefined,
        lookAtMeSummaryFormProp: { userIds, profileImage, gender },
        superLikeSummaryCompletion: false,
      };
    }
    case ActionType.ResetLookAtMe:
      return { ...initialState, underWay: state.underWay };
    default:
      return state;
  }
}
