import type { UnknownAction } from 'redux';

import type { RootState } from '@/store/rootReducer';

import { fetchInstantDateBaseInfoRequested, fetchInstantDateMeRequested } from './instantDates/actions';
import {
  fetchInstantDateMeRequestingSelector,
  instantDateBaseInfoRequestingSelector,
  instantDateBaseInfoSelector,
  instantDateMeSelector,
} from './instantDates/selectors';
import { meetUpListRequested } from './list/actions';
import { meetUpPagingSelector } from './list/selectors';
import { fetchMeetUpYourOwnPostRequested } from './ownPost/actions';
import { meetUpYourOwnPostSelector, yourOwnPostRequestingSelector } from './ownPost/selectors';

/** What the board shows, part by part: how it is asked for, and whether nobody has answered or is about to. */
const parts: readonly { ask: () => UnknownAction; isMissing: (state: RootState) => boolean }[] = [
  {
    ask: fetchMeetUpYourOwnPostRequested,
    isMissing: (state) =>
      meetUpYourOwnPostSelector(state) === undefined && !yourOwnPostRequestingSelector(state),
  },
  {
    ask: () => meetUpListRequested({ reset: true }),
    isMissing: (state) => {
      const { hasFetched, requesting, refreshing } = meetUpPagingSelector(state);
      return !hasFetched && !requesting && !refreshing;
    },
  },
  {
    ask: () => fetchInstantDateBaseInfoRequested(),
    isMissing: (state) =>
      !instantDateBaseInfoSelector(state) && !instantDateBaseInfoRequestingSelector(state),
  },
  {
    ask: fetchInstantDateMeRequested,
    isMissing: (state) => !instantDateMeSelector(state) && !fetchInstantDateMeRequestingSelector(state),
  },
];

/** Asks for the whole board afresh. */
export const boardRequests = (): UnknownAction[] => parts.map(({ ask }) => ask());

/** Asks for what is neither there nor on its way. */
export const missingBoardRequests = (state: RootState): UnknownAction[] =>
  parts.filter(({ isMissing }) => isMissing(state)).map(({ ask }) => ask());
