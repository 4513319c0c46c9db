import type { UnknownAction } from 'redux';

import type { RelatedMember } from '@/api/relatedMembers';
import { ActionType as Block, type BlockAction } from '@/features/block/actions';
import { withoutBlocked } from '@/features/block/withoutBlocked';
import { pagedList, unasked, type Paged, type Paging } from '@/workflow/pages';

import { ActionType, type ForceLikeAction } from './actions';

/** Whom the service suggests for today's free likes. There is never more than one page. */
export interface ForceLikeState extends Paged, Paging {
  forceLikeList: readonly (readonly RelatedMember[])[];
}

const initialState: ForceLikeState = { ...unasked, forceLikeList: [] };
const list = pagedList(initialState, 'forceLikeList');
/** However many it holds, no page follows. */
const onlyPage = Infinity;

export function forceLikeReducer(state = initialState, unknown: UnknownAction): ForceLikeState {
  const action = unknown as ForceLikeAction | BlockAction;
  switch (action.type) {
    case ActionType.FetchForceLikeListRequest:
      return { ...list.askedAnew(state), refreshing: false, requesting: true };
    case ActionType.RefreshForceLikeList:
      return list.askedAnew(state);
    case ActionType.FetchForceLikeListSuccess:
      return list.arrived(state, { rows: action.forceLikeList, pageSize: onlyPage });
    case ActionType.FetchForceLikeListFailure:
      return list.failed(state);
    case ActionType.UpdateForceLikeItem:
      return list.patched(state, action.userId, action.updateProfileParams);
    case ActionType.ResetForceLikeList:
      return initialState;
    case Block.OperateBlockSuccess:
      return withoutBlocked(list, state, action);
    default:
      return state;
  }
}
