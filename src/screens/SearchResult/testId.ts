export const TestId = {
  /** The root of a tab of men. */
  ManWrapper: 'SearchResultManWrapper',
  /** The first woman of the recommended ones. */
  UserProfile: 'SearchResultWomanUserProfile',
  /** The tab of the newest women. */
  NewUsers: 'NewUsers',
} as const;
