export const TestId = {
  SearchFiltersWrapper: 'SearchFiltersWrapper',
  /** Followed by a hyphen and the filter's id. */
  StyledOptionWrapper: 'StyledOptionWrapper',
  CloseButton: 'CloseSearchFiltersCrossButton',
} as const;
