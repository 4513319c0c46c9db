import type { UnknownAction } from 'redux';

import type { GeneralProfileRecord } from '@/api/profileRecords';
import { ActionType as Block, type BlockAction } from '@/features/block/actions';
import { withoutBlocked } from '@/features/block/withoutBlocked';
import { pagedList, unasked, type Paged, type Paging } from '@/workflow/pages';

import { ActionType, type LikesAction } from './actions';
import type { LikesSection } from './records';

/** The likes that others have sent to the member. The list stays when its tab is left. */
export interface LikesState extends Paged, Paging {
  likesList: readonly (readonly LikesSection[])[];
  unreadLikesCount?: number;
  allReadRequesting: boolean;
  skipRequesting: boolean;
  /** Whose like is being skipped. */
  targetUserId?: number;
  firstLike?: GeneralProfileRecord;
}

const initialState: LikesState = {
  ...unasked,
  likesList: [],
  allReadRequesting: false,
  skipRequesting: false,
};
const list = pagedList(initialState, 'likesList');

export function likesReducer(state = initialState, unknown: UnknownAction): LikesState {
  const action = unknown as LikesAction | BlockAction;
  switch (action.type) {
    case ActionType.LikesListRequested:
      return list.asked(state);
    case ActionType.RefreshLikesList:
      return list.askedAnew(state);
    case ActionType.LikesListReceived:
      return list.arrived(state, {
        rows: action.likesList,
        sent: action.sent,
        pageSize: action.displayCount,
      });
    case ActionType.LikesListRequestFailed:
      return list.failed(state);
    case ActionType.UpdateLikesItem:
      return list.patched(state, action.userId, action.updateProfileParams);

    case ActionType.UnreadLikesCountReceived:
    case ActionType.SetUnreadLikesCount:
      return { ...state, unreadLikesCount: action.unreadLikesCount };
    case ActionType.AllReadRequest:
      return { ...state, allReadRequesting: true };
    case ActionType.AllReadSuccess:
      return { ...state, allReadRequesting: false, unreadLikesCount: 0 };
    case ActionType.AllReadFailure:
      return { ...state, allReadRequesting: false };

    case ActionType.SkipRequest:
      return { ...state, skipRequesting: true, targetUserId: action.targetUserId };
    case ActionType.SkipSucceeded: {
      const { targetUserId, ...others } = { ...state, skipRequesting: false };
      return targetUserId === undefined ? others : list.removed(others, targetUserId);
    }
    case ActionType.SkipFailed:
      return { ...state, skipRequesting: false, targetUserId: undefined };

    case Block.OperateBlockSuccess:
      return withoutBlocked(list, state, action);

    case ActionType.SetFirstLike:
      return { ...state, firstLike: action.profile };
    default:
      return state;
  }
}
