import type { UnknownAction } from 'redux';

import { pagedList, unasked, type Paged, type Paging } from '@/workflow/pages';

import { ActionType, type GenreDetailAction } from './actions';
import type { Participant } from './records';

/** The members of the genre that is open. `genreList` holds the genres themselves. */
export interface GenreDetailState extends Paged, Paging {
  participantList: readonly Participant[];
  tagOpenRequesting: boolean;
}

const initialState: GenreDetailState = { ...unasked, participantList: [], tagOpenRequesting: false };
const list = pagedList(initialState, 'participantList', {
  id: ({ profile }) => profile.userId,
  isFlat: true,
});

/** The service tells no page size. */
const pageSize = 50;

export function genreDetailReducer(state = initialState, unknown: UnknownAction): GenreDetailState {
  const action = unknown as GenreDetailAction;
  switch (action.type) {
    case ActionType.GenreDetailRequested:
      return list.asked(state);
    case ActionType.RefreshGenreDetail:
      return list.askedAnew(state);
    case ActionType.GenreDetailReceived: {
      const { users: rows, sent } = action.participantList;
      return list.arrived(state, { rows, sent, pageSize });
    }
    case ActionType.GenreDetailRequestFailed:
      return list.failed(state);
    case ActionType.ResetGenreDetail:
      return initialState;
    case ActionType.TagOpenHistoriesRequested:
      return { ...state, tagOpenRequesting: true };
    case ActionType.TagOpenHistoriesFailed:
      return { ...state, tagOpenRequesting: false };
    case ActionType.TagOpenHistoriesSucceeded: {
      const opened = list.changed(state, (row) =>
        row.profile.userId === action.targetUserId
          ? { ...row, profile: { ...row.profile, opened: true } }
          : row,
      );
      return { ...opened, tagOpenRequesting: false };
    }
    default:
      return state;
  }
}
