import type { UnknownAction } from 'redux';

import type { RelatedMember } from '@/api/relatedMembers';
import { ActionType as Block, type BlockAction } from '@/features/block/actions';
import { withoutBlocked } from '@/features/block/withoutBlocked';
import { pagedList, unasked, type Paged, type Paging } from '@/workflow/pages';

import { ActionType, type FromYouAction } from './actions';

/** Whom the member has liked, while their list is open. */
export interface FromYouState extends Paged, Paging {
  fromYouList: readonly (readonly RelatedMember[])[];
}

const initialState: FromYouState = { ...unasked, fromYouList: [] };
const list = pagedList(initialState, 'fromYouList');

export function fromYouReducer(state = initialState, unknown: UnknownAction): FromYouState {
  const action = unknown as FromYouAction | BlockAction;
  switch (action.type) {
    case ActionType.FetchFromYouListRequest:
      return list.asked(state);
    case ActionType.RefreshFromYouList:
      return list.askedAnew(state);
    case ActionType.FetchFromYouListSuccess:
      return list.arrived(state, {
        rows: action.fromYouList,
        sent: action.sent,
        pageSize: action.displayCount,
      });
    case ActionType.FetchFromYouListFailure:
      return list.failed(state);
    case ActionType.UpdateFromYouItem:
      return list.patched(state, action.userId, action.updateProfileParams);
    case ActionType.ResetFromYouList:
      return initialState;
    case Block.OperateBlockSuccess:
      return withoutBlocked(list, state, action);
    default:
      return state;
  }
}
