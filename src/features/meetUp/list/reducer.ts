/*
 * Keeps the posts of the board page by page, with the state of their loading. The page logic lies
 * in `meetUpPages`, which `pagedList` builds from the initial state and the names of the fields.
 * The reducer turns actions into its steps, and takes out the posts of a member who gets blocked.
 */
import type { UnknownAction } from 'redux';

import { ActionType as Block, Operator, type BlockAction } from '@/features/block/actions';
import { pagedList, unasked, type Paged, type Paging } from '@/workflow/pages';

import type { MeetUpRecord } from '../records';

import { ActionType, type MeetUpListAction } from './actions';

/** The posts of others on the board. */
export interface MeetUpListState extends Paged, Omit<Paging, 'requesting'> {
  meetUpList: readonly (readonly MeetUpRecord[])[];
  meetUpListRequesting: boolean;
  /** The board is the screen in front. */
  isFocused: boolean;
}

/**
 * The shared paging calls it `requesting`; here it is `meetUpListRequesting`, and `names` tells
 * `pagedList` so.
 */
const { requesting, ...paging } = unasked;
const initialState: MeetUpListState = {
  ...paging,
  meetUpList: [],
  meetUpListRequesting: requesting,
  isFocused: false,
};

export const meetUpPages = pagedList(initialState, 'meetUpList', {
  names: { requesting: 'meetUpListRequesting' },
  id: ({ id }) => id,
});

export function meetUpListReducer(state = initialState, unknown: UnknownAction): MeetUpListState {
  const action = unknown as MeetUpListAction | BlockAction;
  switch (action.type) {
    case ActionType.MeetUpListRequested:
      // With no posts there yet, a reset is handled as a plain request, as there is nothing to
      // replace.
      return action.reset && state.meetUpList.length > 0
        ? meetUpPages.askedAnew(state)
        : meetUpPages.asked(state);
    case ActionType.RefreshMeetUpList:
      return meetUpPages.askedAnew(state);
    case ActionType.MeetUpListReceived:
      return meetUpPages.arrived(state, {
        rows: action.meetUpList,
        sent: action.sent,
        pageSize: action.displayCount,
      });
    case ActionType.MeetUpListRequestFailed:
      return meetUpPages.failed(state);
    case Block.OperateBlockSuccess:
      if (action.operator !== Operator.Block) return state;
      // A member may have several posts, so they are removed by id one after another, each step
      // starting from the state the last one left. With none found, the state comes back
      // unchanged.
      return state.meetUpList
        .flat()
        .filter(({ userId }) => userId === action.targetUserId)
        .reduce((now, { id }) => meetUpPages.removed(now, id), state);
    case ActionType.ResetMeetUpList:
      // Which screen is in front doesn't change when the posts go.
      return { ...initialState, isFocused: state.isFocused };
    case ActionType.ChangeIsFocused:
      return { ...state, isFocused: action.isFocused };
    default:
      return state;
  }
}
