import type { UnknownAction } from 'redux';

import { ActionType as ScheduleType, type ScheduleAction } from '@/features/schedule/actions';
import { ActionType as WriteType, type SchedulePostAction } from '@/features/schedulePost/actions';
import { joined, pagedList, unasked, type Paged, type Paging } from '@/workflow/pages';

import { ActionType, type ScheduleListAction, type ScheduleTab } from './actions';
import type { SchedulePage } from './api';
import type { ScheduleWithProfileRecord } from './records';

/** One tab's dates, page by page. */
export interface ScheduleTabState extends Paged, Paging {
  list: readonly (readonly ScheduleWithProfileRecord[])[];
}

/** All dates of the member, while the list is open. The one that is looked at is in `schedule`. */
export interface ScheduleListState extends Record<ScheduleTab, ScheduleTabState> {
  /** A date has changed since the list was asked for. */
  isOutdated: boolean;
}

const initialTab: ScheduleTabState = { ...unasked, list: [] };
const initialState: ScheduleListState = { future: initialTab, past: initialTab, isOutdated: false };
const list = pagedList(initialTab, 'list', { id: ({ id }) => id });

const inTabs = (
  state: ScheduleListState,
  tab: ScheduleTab | undefined,
  change: (state: ScheduleTabState, tab: ScheduleTab) => ScheduleTabState,
): ScheduleListState => ({
  ...state,
  future: tab === 'past' ? state.future : change(state.future, 'future'),
  past: tab === 'future' ? state.past : change(state.past, 'past'),
});

/** Both tabs come in one reply, so a full page of the other one says nothing about this one. */
function arrived(state: ScheduleTabState, { rows, sent }: SchedulePage['pastList'], pageSize: number) {
  const held = state.refreshing ? [] : joined(state.list);
  const hasNews = rows.some(({ id }) => !held.some((row) => row.id === id));
  return list.arrived(state, { rows, sent: hasNews ? sent : 0, pageSize });
}

export function scheduleListReducer(state = initialState, unknown: UnknownAction): ScheduleListState {
  const action = unknown as ScheduleListAction | ScheduleAction | SchedulePostAction;
  switch (action.type) {
    case ActionType.FetchScheduleListRequest:
      return inTabs(state, action.tab, list.asked);
    case ActionType.RefreshScheduleList:
      return { ...inTabs(state, undefined, list.askedAnew), isOutdated: false };
    case ActionType.FetchScheduleListSuccess: {
      const { displayCount, futureList, pastList } = action.page;
      return inTabs(state, action.tab, (held, tab) =>
        arrived(held, tab === 'future' ? futureList : pastList, displayCount),
      );
    }
    case ActionType.FetchScheduleListFailure:
      return inTabs(state, action.tab, list.failed);
    case ActionType.ResetScheduleList:
      return initialState;
    case WriteType.SaveScheduleSuccess:
    case ScheduleType.RefreshSchedule:
      // Also while its first page is on its way.
      return { ...state, isOutdated: state.future.hasFetched || state.future.requesting };
    default:
      return state;
  }
}
