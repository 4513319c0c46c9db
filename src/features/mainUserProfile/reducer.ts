import type { UnknownAction } from 'redux';

import { ActionType as ChatActionType, type postChatMessageSucceeded } from '@/features/chat/actions';
import {
  ActionType as ExchangeActionType,
  type exchangeWithPointsSucceeded,
} from '@/features/exchangeOfLikes/actions';
import { ActionType as LiveActionType, type postCommentSucceeded } from '@/features/live/actions';
import {
  ActionType as ValidationActionType,
  type foregroundValidateSucceeded,
} from '@/features/foregroundValidation/actions';

import { ActionType, type MainUserProfileAction } from './actions';
import type { BannerImage, MyProfile } from './records';

export interface MainUserProfileState {
  myProfile?: MyProfile;
  /** The member may hold more than that by now, such as a plan: it is being asked for. */
  isOutdated?: boolean;
  /** The progress of whichever of the four fetches started or ended last. */
  requesting: boolean;
  failed: boolean;
  succeeded: boolean;
  unreadNotificationCount: number;
  unreadVisitorCount?: number;
  banners?: BannerImage[];
  isAlreadyLiked: boolean;
  visibleGoldMemberPrModal: boolean;
}

const initialState: MainUserProfileState = {
  requesting: false,
  failed: false,
  succeeded: false,
  unreadNotificationCount: 0,
  isAlreadyLiked: false,
  visibleGoldMemberPrModal: false,
};

const done = { requesting: false, failed: false, succeeded: true };

const patched = (state: MainUserProfileState, changes: Partial<MyProfile>): MainUserProfileState =>
  state.myProfile ? { ...state, myProfile: { ...state.myProfile, ...changes } } : state;

export function mainUserProfileReducer(state = initialState, unknown: UnknownAction): MainUserProfileState {
  const action = unknown as
    | MainUserProfileAction
    | ReturnType<
        | typeof exchangeWithPointsSucceeded
        | typeof foregroundValidateSucceeded
        | typeof postChatMessageSucceeded
        | typeof postCommentSucceeded
      >;
  switch (action.type) {
    case ActionType.FetchMyProfileRequested:
    case ActionType.FetchUnreadNotificationRequested:
    case ActionType.FetchUnreadVisitorRequested:
    case ActionType.FetchBannerRequested:
      return { ...state, requesting: true, succeeded: false };
    case ActionType.RefreshMyProfile:
      return { ...state, isOutdated: true };
    case ActionType.FetchMyProfileSuccess:
      return { ...state, ...done, isOutdated: undefined, myProfile: action.myProfile };
    case ActionType.FetchUnreadNotificationSuccess:
      return { ...state, ...done, unreadNotificationCount: action.unreadNotificationCount };
    case ActionType.FetchUnreadVisitorSuccess:
      return { ...state, ...done, unreadVisitorCount: action.unreadVisitorCount };
    case ActionType.FetchBannerSuccess:
      return { ...state, ...done, banners: action.banners };
    case ActionType.FetchMyProfileFailure:
    case ActionType.FetchUnreadNotificationFailure:
    case ActionType.FetchUnreadVisitorFailure:
    case ActionType.FetchBannerFailure:
      return { ...state, requesting: false, failed: true, succeeded: false };
    case ActionType.SetUnreadVisitorCount:
      return { ...state, unreadVisitorCount: action.unreadVisitorCount };
    case ActionType.SetIsAlreadyLiked:
      return { ...state, isAlreadyLiked: action.isAlreadyLiked };
    case ActionType.SetVisibleGoldMemberPrModal:
      return { ...state, visibleGoldMemberPrModal: action.value };
    case ActionType.UpdateCallAllow:
      return patched(state, action.payload);
    case ChatActionType.PostChatMessageSucceeded:
      return patched(state, { coin: action.payload.postChatMessageSucceeded.coin });
    case ExchangeActionType.ExchangeWithPointsSuccess:
      return patched(state, action.balances);
    case LiveActionType.PostCommentsSucceeded:
      return action.coin === undefined ? state : patched(state, { coin: action.coin });
    case ValidationActionType.ForegroundValidateSuccess:
      return patched(state, { userRestrictionType: action.payload.userRestrictionType });
    default:
      return state;
  }
}
