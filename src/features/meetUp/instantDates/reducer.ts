import type { UnknownAction } from 'redux';

import type { Prefecture } from '@/features/register/records';

import { ActionType, type InstantDatesAction } from './actions';
import type { InstantDateBaseInfo, InstantDateSetting } from './records';

/** Dates for right now: what men offer, and which of it a woman wants to get. */
export interface InstantDatesState {
  instantDateBaseInfoRequesting: boolean;
  /** Absent until fetched, and after a fetch that failed. */
  instantDateBaseInfo?: InstantDateBaseInfo;
  /** What the member sees; it may be on its way to the service. */
  instantDateSetting?: Partial<InstantDateSetting>;
  /** What the service has confirmed last. */
  confirmedInstantDateSetting?: Partial<InstantDateSetting>;
  instantDatePrefectures: Prefecture[];
  /** The answer that the member is writing to an offer. */
  instantDateMessage?: string;
}

const initialState: InstantDatesState = {
  instantDateBaseInfoRequesting: false,
  instantDatePrefectures: [],
};

export function instantDatesReducer(state = initialState, unknown: UnknownAction): InstantDatesState {
  const action = unknown as InstantDatesAction;
  switch (action.type) {
    case ActionType.FetchInstantDateBaseInfoRequested:
      return { ...state, instantDateBaseInfoRequesting: true };
    case ActionType.FetchInstantDateBaseInfoSucceeded:
      return {
        ...state,
        instantDateBaseInfoRequesting: false,
        instantDateBaseInfo: action.instantDateBaseInfo,
      };
    case ActionType.FetchInstantDateBaseInfoFailed:
      return { ...state, instantDateBaseInfoRequesting: false, instantDateBaseInfo: undefined };
    case ActionType.FetchInstantDateSettingSucceeded:
      return {
        ...state,
        instantDateSetting: action.instantDateSetting,
        confirmedInstantDateSetting: action.instantDateSetting,
      };
    case ActionType.SetInstantDateSetting:
      return { ...state, instantDateSetting: action.instantDateSetting };
    case ActionType.UpdateInstantDateSettingSucceeded: {
      // An older setting may have been read in the meantime.
      const setting = { ...state.instantDateSetting, ...action.instantDateSetting };
      return { ...state, instantDateSetting: setting, confirmedInstantDateSetting: setting };
    }
    case ActionType.UpdateInstantDateSettingFailed:
      // A switch never claims what the service hasn't taken.
      return { ...state, instantDateSetting: state.confirmedInstantDateSetting };
    case ActionType.SetInstantDatePrefectures:
      return { ...state, instantDatePrefectures: action.prefectures };
    case ActionType.SetInstantDateMessage:
      return { ...state, instantDateMessage: action.message };
    default:
      return state;
  }
}
