/*
 * Keeps the state of instant dates from the actions that are dispatched for them. Each request
 * raises its `Requesting` flag, and the answer or the failure lowers it. Answers replace what was
 * there, whereas failures leave the data in place except for the count of women. The outcome of a
 * post or an end stays readable as a `Succeeded` flag until it is reset or the next such request
 * comes.
 */
import type { UnknownAction } from 'redux';

import type { Prefecture } from '@/features/register/records';

import { ActionType, type InstantDatesAction } from './actions';
import type { InstantDateBaseInfo, InstantDateMe, InstantDatePaymentInfo } from './records';

/** Dates for right now: where they can be had, and what a man offers. Its twin `offers` is a woman's side of them. */
export interface InstantDatesState {
  instantDateBaseInfoRequesting: boolean;
  /** The last answer was none. */
  instantDateBaseInfoFailed: boolean;
  /** Without a count while nobody knows it for the prefecture in question. */
  instantDateBaseInfo?: Pick<InstantDateBaseInfo, 'enabled'> & Partial<InstantDateBaseInfo>;
  instantDatePrefectures: Prefecture[];
  instantDatePrefecturesRequesting: boolean;
  /** The one that a man has picked on the board. */
  instantDatePrefectureId?: number;
  fetchInstantDateMeRequesting: boolean;
  fetchInstantDateMeFailed: boolean;
  /**
   * What has arrived once stays, whatever becomes of a later fetch, until the member changes it himself: then nobody
   * knows before it was fetched. `instantDatePaymentInfo` stays as well.
   */
  instantDateMe?: InstantDateMe;
  fetchInstantDatePaymentInfoRequesting: boolean;
  instantDatePaymentInfo?: InstantDatePaymentInfo;
  postInstantDateRequesting: boolean;
  postInstantDateSucceeded: boolean;
  endInstantDateRequesting: boolean;
  endInstantDateSucceeded: boolean;
}

/**
 * The fields left out are undefined, which means not known yet. That differs from an
 * `instantDateMe` whose `instantDate` is null: that one says no offer runs.
 */
const initialState: InstantDatesState = {
  instantDateBaseInfoRequesting: false,
  instantDateBaseInfoFailed: false,
  instantDatePrefectures: [],
  instantDatePrefecturesRequesting: false,
  fetchInstantDateMeRequesting: false,
  fetchInstantDateMeFailed: false,
  fetchInstantDatePaymentInfoRequesting: false,
  postInstantDateRequesting: false,
  postInstantDateSucceeded: false,
  endInstantDateRequesting: false,
  endInstantDateSucceeded: false,
};

/** Whether there are instant dates at all is still known; how many women could come isn't. */
const uncounted = ({ instantDateBaseInfo: info }: InstantDatesState) => info && { enabled: info.enabled };

/**
 * The cast only helps the types: actions of other slices come by here as well and reach `default`,
 * which gives back the same object, so nothing counts as changed.
 */
export function instantDatesReducer(state = initialState, unknown: UnknownAction): InstantDatesState {
  const action = unknown as InstantDatesAction;
  switch (action.type) {
    case ActionType.FetchInstantDateBaseInfoRequested:
      // `instantDateBaseInfoFailed` stays as it is, since it tells of the last answer and there is
      // no new one yet. `fetchInstantDateMeFailed` is lowered on its request instead.
      return { ...state, instantDateBaseInfoRequesting: true };
    case ActionType.FetchInstantDateBaseInfoSucceeded:
      return {
        ...state,
        instantDateBaseInfoRequesting: false,
        instantDateBaseInfoFailed: false,
        instantDateBaseInfo: action.instantDateBaseInfo,
      };
    case ActionType.FetchInstantDateBaseInfoFailed:
      // With { enabled: true, count: 99 } known, { enabled: true } is left; with nothing known it
      // stays undefined.
      return {
        ...state,
        instantDateBaseInfoRequesting: false,
        instantDateBaseInfoFailed: true,
        instantDateBaseInfo: uncounted(state),
      };
    case ActionType.FetchInstantDatePrefectures:
      return { ...state, instantDatePrefecturesRequesting: true };
    case ActionType.SetInstantDatePrefectures:
      return {
        ...state,
        instantDatePrefecturesRequesting: false,
        instantDatePrefectures: action.prefectures,
      };
    case ActionType.FetchInstantDatePrefecturesFailed:
      return { ...state, instantDatePrefecturesRequesting: false };
    case ActionType.SetInstantDatePrefectureId:
      // No request action comes before this one, as the saga fetches on it directly, so the flag
      // has to be raised here. The former prefecture's count goes at once, or it would stand
      // beside the new prefecture until the answer.
      return {
        ...state,
        instantDatePrefectureId: action.prefectureId,
        instantDateBaseInfoRequesting: true,
        instantDateBaseInfo: uncounted(state),
      };
    case ActionType.FetchInstantDateMeRequested:
      return { ...state, fetchInstantDateMeRequesting: true, fetchInstantDateMeFailed: false };
    case ActionType.FetchInstantDateMeSucceeded:
      return { ...state, fetchInstantDateMeRequesting: false, instantDateMe: action.instantDateMe };
    case ActionType.FetchInstantDateMeFailed:
      return { ...state, fetchInstantDateMeRequesting: false, fetchInstantDateMeFailed: true };
    case ActionType.FetchInstantDatePaymentInfoRequested:
      return { ...state, fetchInstantDatePaymentInfoRequesting: true };
    case ActionType.FetchInstantDatePaymentInfoSucceeded:
      return {
        ...state,
        fetchInstantDatePaymentInfoRequesting: false,
        instantDatePaymentInfo: action.paymentInfo,
      };
    case ActionType.FetchInstantDatePaymentInfoFailed:
      return { ...state, fetchInstantDatePaymentInfoRequesting: false };
    case ActionType.PostInstantDateRequested:
      return { ...state, postInstantDateRequesting: true, postInstantDateSucceeded: false };
    case ActionType.PostInstantDateSucceeded:
      // What was known is from before the post. If it stayed and the next fetch failed, the old
      // offer, or none, would go on being shown.
      return {
        ...state,
        postInstantDateRequesting: false,
        postInstantDateSucceeded: true,
        instantDateMe: undefined,
      };
    case ActionType.PostInstantDateFailed:
      return { ...state, postInstantDateRequesting: false };
    case ActionType.ResetPostInstantDateMeSucceeded:
      return { ...state, postInstantDateSucceeded: false };
    case ActionType.EndInstantDateRequested:
      return { ...state, endInstantDateRequesting: true, endInstantDateSucceeded: false };
    case ActionType.EndInstantDateSucceeded:
      // Only the offer goes: `neverUsed` and `paymentLimitAt` stay as fetched. If nothing was
      // known, it stays unknown, since those two can't be made up.
      return {
        ...state,
        endInstantDateRequesting: false,
        endInstantDateSucceeded: true,
        instantDateMe: state.instantDateMe && { ...state.instantDateMe, instantDate: null },
      };
    case ActionType.EndInstantDateFailed:
      return { ...state, endInstantDateRequesting: false };
    case ActionType.ResetEndInstantDateSucceeded:
      return { ...state, endInstantDateSucceeded: false };
    default:
      return state;
  }
}
