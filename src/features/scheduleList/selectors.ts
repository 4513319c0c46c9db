/*
 * Reads the list of dates from the state. Rows are stored page by page and joined into one list
 * per tab here, so that screens needn't know of pages.
 */
import type { RootState } from '@/store/rootReducer';
import { joined } from '@/workflow/pages';

import type { ScheduleTab } from './actions';

/** Where a tab stands. */
export const scheduleTabSelector = (tab: ScheduleTab) => (state: RootState) => state.scheduleList[tab];
export const isOutdatedSelector = (state: RootState) => state.scheduleList.isOutdated;

export const futureScheduleListSelector = (state: RootState) => joined(state.scheduleList.future.list);
export const pastScheduleListSelector = (state: RootState) => joined(state.scheduleList.past.list);
