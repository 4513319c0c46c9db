export const TestID = {
  MessagesContainer: 'MessagesContainer',
  /** While another tab is in front. */
  MessagesTabIcon: 'MessagesTabIcon',
} as const;
