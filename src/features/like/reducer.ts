import type { ImageSourcePropType } from 'react-native';
import type { UnknownAction } from 'redux';

import type { Failure } from '@/api/envelope';
import type { Gender } from '@/api/gender';

import { ActionType, type LikeAction } from './actions';
import type { LikeInSummarySuccess, LikePrModalProfile, SuperLikePrModalProfile } from './records';

/** The likes that are being sent, what became of the latest, and whom the service proposes to like. */
export interface LikeState {
  /** Whom the likes under way are for. */
  underWay: readonly number[];
  requesting?: boolean;
  /** The latest like arrived while it was still waited for. */
  completion?: boolean;
  /** Whom the latest like was for. */
  targetUserId?: number;
  /** The room of the match that the latest like made. */
  roomId?: string;
  error?: Failure | true;

  /** The form for a like with a message is open. */
  visible: boolean;
  /** For whom it is. */
  likeWithMessageFormProp?: {
    userId: number;
    profileImage?: ImageSourcePropType;
    gender?: Gender;
    genreId?: number;
  };

  /** Several members are being liked at once. */
  isLikingInSummary?: boolean;
  likeInSummarySuccess?: LikeInSummarySuccess;
  likePrModalProfiles?: readonly LikePrModalProfile[];
  enableSuperLikeModal: boolean;
  superLikePrModalProfiles?: readonly SuperLikePrModalProfile[];
}

const initialState: LikeState = { underWay: [], visible: false, enableSuperLikeModal: false };

/** One of several may end: the others are still waited for. */
function ended(state: LikeState, targetUserId = state.targetUserId): LikeState {
  const underWay = state.underWay.filter((userId) => userId !== targetUserId);
  const requesting = underWay.length > 0 || Boolean(state.isLikingInSummary);
  return { ...state, underWay, requesting, targetUserId };
}

function endedInSummary(state: LikeState, news: Partial<LikeState>): LikeState {
  return { ...state, isLikingInSummary: false, requesting: state.underWay.length > 0, ...news };
}

export function likeReducer(state = initialState, unknown: UnknownAction): LikeState {
  const action = unknown as LikeAction;
  switch (action.type) {
    case ActionType.LikeRequest: {
      const { targetUserId } = action;
      const underWay = [...state.underWay.filter((userId) => userId !== targetUserId), targetUserId];
      return { ...state, underWay, requesting: true, targetUserId };
    }
    case ActionType.LikeFailure:
      return { ...ended(state, action.targetUserId), completion: false, error: action.error ?? true };
    case ActionType.LikeSuccess: {
      // Whoever was reset meanwhile waits for it no more.
      const completion = state.requesting;
      return { ...ended(state, action.targetUserId), completion, roomId: action.roomId };
    }
    case ActionType.ResetLike:
      return { ...initialState, underWay: state.underWay, isLikingInSummary: state.isLikingInSummary };

    case ActionType.ChangeLikeWithMessageFormVisible: {
      const { userId, profileImage, gender, genreId } = action;
      if (userId) {
        const likeWithMessageFormProp = { userId, profileImage, gender, genreId };
        return { ...state, visible: true, likeWithMessageFormProp };
      }
      return state.visible ? { ...state, visible: false } : state;
    }

    case ActionType.LikeInSummaryRequest:
      return {
        ...state,
        isLikingInSummary: true,
        requesting: true,
        completion: false,
        likeInSummarySuccess: undefined,
        error: undefined,
      };
    case ActionType.LikeInSummaryFailure:
      return endedInSummary(state, { likeInSummarySuccess: undefined, error: action.error ?? true });
    case ActionType.LikeInSummarySuccess:
      return endedInSummary(state, { completion: true, likeInSummarySuccess: action.payload });
    case ActionType.LikePrModalSuccess:
      return { ...state, likePrModalProfiles: action.payload.profiles };
    case ActionType.SuperLikePrModalSuccess: {
      const { enableSuperLikeModal, profiles } = action.payload;
      return { ...state, enableSuperLikeModal, superLikePrModalProfiles: profiles };
    }
    default:
      return state;
  }
}
