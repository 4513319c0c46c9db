import type { UnknownAction } from 'redux';

import type { Failure } from '@/api/envelope';

import { ActionType, type ForegroundValidationAction } from './actions';
import type { ForegroundValidateSuccess } from './records';

/** What the service demands of and grants this member; the last reply holds until the next one. */
export interface ForegroundValidationState extends Omit<
  ForegroundValidateSuccess,
  'loginBonus' | 'isPear' | 'userRestrictionType'
> {
  requesting: boolean;
  error?: Failure | true;
  loginBonus?: ForegroundValidateSuccess['loginBonus'];
  isPear?: boolean;
  userRestrictionType?: string | null;
  /** What the member has done with since the service was last asked: an answer on its way doesn't know. */
  finished?: Partial<Pick<ForegroundValidateSuccess, 'dailyPickup' | 'doneDailyLikeRecommend'>>;
}

const withFinished = (
  state: ForegroundValidationState,
  finished: ForegroundValidationState['finished'],
): ForegroundValidationState => ({ ...state, ...finished, finished: { ...state.finished, ...finished } });

const initialState: ForegroundValidationState = {
  requesting: false,
  isForceUpdate: false,
  isForcePrivacyPolicy: false,
  forcePrivacyPolicyDate: '',
  isForceTermsOfService: false,
  forceTermsOfServiceDate: '',
  unlimitedFreeLikeStatus: false,
  newsFlash: false,
  visitorUserListModalDisplay: false,
  dailyPickup: false,
  featureFlags: [],
  doneDailyLikeRecommend: false,
};

export function foregroundValidationReducer(
  state = initialState,
  unknown: UnknownAction,
): ForegroundValidationState {
  const action = unknown as ForegroundValidationAction;
  switch (action.type) {
    case ActionType.ForegroundValidateRequest:
      return { ...state, requesting: true, finished: undefined };
    case ActionType.ForegroundValidateFailure:
      return { ...state, requesting: false, error: action.error ?? true };
    case ActionType.ForegroundValidateSuccess:
      return { ...state, requesting: false, error: undefined, ...action.payload, ...state.finished };
    case ActionType.FinishDailyPickup:
      return withFinished(state, { dailyPickup: false });
    case ActionType.FinishDailyLikeRecommend:
      return withFinished(state, { doneDailyLikeRecommend: true });
    default:
      return state;
  }
}
