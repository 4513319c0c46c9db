export const TestId = {
  /** The settings on My Page. */
  HeaderButtonRight: 'HeaderButtonRight',
  /** The filters of the meet-up board. */
  HeaderButtonSearchFilters: 'HeaderButtonSearchFilters',
  /** The skipped members on the likes tab, whatever its name says. */
  HeaderButtonBoost: 'HeaderButtonBoost',
} as const;
