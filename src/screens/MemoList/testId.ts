/**
 * Test ids for the memo list and the filter in its header.
 */
export const TestId = {
  Wrapper: 'MemoListWrapper',
  FilterButton: 'MemoListFilterButton',
  MenuWrapper: 'MemoListMenuWrapper',
} as const;
