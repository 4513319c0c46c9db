import dayjs, { type Dayjs } from 'dayjs';
import type { UnknownAction } from 'redux';

import type { RootState } from '@/store/rootReducer';

import { fetchInstantDateBaseInfoRequested, fetchInstantDateMeRequested } from './instantDates/actions';
import {
  fetchInstantDateMeRequestingSelector,
  instantDateBaseInfoRequestingSelector,
  instantDateBaseInfoSelector,
  instantDateMeSelector,
} from './instantDates/selectors';
import { hasEnded } from './instantDates/timeLeft';
import { meetUpListRequested } from './list/actions';
import { meetUpListSelector, meetUpPagingSelector } from './list/selectors';
import { fetchMeetUpYourOwnPostRequested } from './ownPost/actions';
import { meetUpYourOwnPostSelector, yourOwnPostRequestingSelector } from './ownPost/selectors';
import type { MeetUpRecord } from './records';

/** The service takes a post down with its day. */
const isOver = (post: MeetUpRecord, now: Dayjs) => dayjs(post.meetUpTime).isBefore(now, 'day');

interface Part {
  ask: () => UnknownAction;
  /** Nobody has answered or is about to, or the answer has run out. */
  isMissing: (state: RootState, now: Dayjs) => boolean;
}

/** What the board shows. */
const parts: readonly Part[] = [
  {
    ask: fetchMeetUpYourOwnPostRequested,
    isMissing: (state, now) => {
      const post = meetUpYourOwnPostSelector(state);
      const isKnown = post === null || (post !== undefined && !isOver(post, now));
      return !isKnown && !yourOwnPostRequestingSelector(state);
    },
  },
  {
    ask: () => meetUpListRequested({ reset: true }),
    isMissing: (state, now) => {
      const { hasFetched, requesting, refreshing } = meetUpPagingSelector(state);
      const isOld = meetUpListSelector(state).some((post) => isOver(post, now));
      return (!hasFetched || isOld) && !requesting && !refreshing;
    },
  },
  {
    ask: () => fetchInstantDateBaseInfoRequested(),
    isMissing: (state) =>
      instantDateBaseInfoSelector(state)?.count === undefined &&
      !instantDateBaseInfoRequestingSelector(state),
  },
  {
    ask: fetchInstantDateMeRequested,
    isMissing: (state, now) => {
      const me = instantDateMeSelector(state);
      const isKnown = me && !(me.instantDate && hasEnded(me.instantDate, now.valueOf()));
      return !isKnown && !fetchInstantDateMeRequestingSelector(state);
    },
  },
];

/** Asks for the whole board afresh. */
export const boardRequests = (): UnknownAction[] => parts.map(({ ask }) => ask());

/** Asks for what is neither there nor on its way. */
export const missingBoardRequests = (state: RootState, now: Dayjs): UnknownAction[] =>
  parts.filter(({ isMissing }) => isMissing(state, now)).map(({ ask }) => ask());
