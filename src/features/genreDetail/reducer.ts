import type { UnknownAction } from 'redux';

import { ActionType as Block, type BlockAction } from '@/features/block/actions';
import { withoutBlocked } from '@/features/block/withoutBlocked';
import { pagedList, unasked, type Paged, type Paging } from '@/workflow/pages';

import { ActionType, type GenreDetailAction } from './actions';
import type { Participant } from './records';

/** The members of the genre that is open. `genreList` holds the genres themselves. */
export interface GenreDetailState extends Paged, Paging {
  participantList: readonly Participant[];
  /** The genre whose members these are. */
  genreId?: number;
  tagOpenRequesting: boolean;
  /** Whose tag is being opened at this moment. */
  opening: readonly number[];
}

const initialState: GenreDetailState = {
  ...unasked,
  participantList: [],
  tagOpenRequesting: false,
  opening: [],
};
const list = pagedList(initialState, 'participantList', {
  id: ({ profile }) => profile.userId,
  isFlat: true,
});

function opening(state: GenreDetailState, ids: readonly number[]): GenreDetailState {
  return { ...state, opening: ids, tagOpenRequesting: ids.length > 0 };
}
const without = ({ opening: ids }: GenreDetailState, userId: number) => ids.filter((id) => id !== userId);

/** The service tells no page size. */
const pageSize = 50;

export function genreDetailReducer(state = initialState, unknown: UnknownAction): GenreDetailState {
  const action = unknown as GenreDetailAction | BlockAction;
  switch (action.type) {
    case ActionType.GenreDetailRequested:
      return { ...list.asked(state), genreId: action.genreId };
    case ActionType.RefreshGenreDetail:
      return { ...list.askedAnew(state), genreId: action.genreId };
    case ActionType.GenreDetailReceived: {
      const { users: rows, sent } = action.participantList;
      return list.arrived(state, { rows, sent, pageSize });
    }
    case ActionType.GenreDetailRequestFailed:
      return list.failed(state);
    case ActionType.ResetGenreDetail:
      // What is being paid for goes on.
      return opening(initialState, state.opening);
    case ActionType.TagOpenHistoriesRequested:
      return opening(state, [...without(state, action.targetUserId), action.targetUserId]);
    case ActionType.TagOpenHistoriesFailed:
      return opening(state, without(state, action.targetUserId));
    case ActionType.TagOpenHistoriesSucceeded: {
      const opened = list.changed(state, (row) =>
        row.profile.userId === action.targetUserId
          ? { ...row, profile: { ...row.profile, opened: true } }
          : row,
      );
      return opening(opened, without(state, action.targetUserId));
    }
    case Block.OperateBlockSuccess:
      return withoutBlocked(list, state, action);
    default:
      return state;
  }
}
