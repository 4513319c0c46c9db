/**
 * Names the parts of the boost dialog for tests; `Wrapper` marks both bodies.
 */
export const TestId = {
  Wrapper: 'BoostWrapper',
  BoostDescriptionWrapper: 'BoostDescriptionWrapper',
  SeeMore: 'BoostSeeMore',
  CloseButton: 'BoostCloseButton',
} as const;
