export const TestId = {
  Wrapper: 'BlockListWrapper',
  BlockListItemWrapper: 'BlockListItemWrapper',
  BlockListItemBlockButton: 'BlockListItemBlockButton',
} as const;
