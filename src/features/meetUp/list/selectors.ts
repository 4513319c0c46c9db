/*
 * Gives the saga its page number, and reads the posts, the paging and the focus of the board.
 */
import { createSelector } from 'reselect';

import type { RootState } from '@/store/rootReducer';
import { joined } from '@/workflow/pages';

import { meetUpPages } from './reducer';

export const pageNumberSelector = (state: RootState) => state.meetUpReducer.list.pageNumber;
/**
 * The state keeps the posts in pages, which are joined here into one list.
 */
export const meetUpListSelector = (state: RootState) => joined(state.meetUpReducer.list.meetUpList);
/** Where the list stands. */
export const meetUpPagingSelector = createSelector(
  [(state: RootState) => state.meetUpReducer.list],
  meetUpPages.paging,
);
export const isFocusedSelector = (state: RootState) => state.meetUpReducer.list.isFocused;
