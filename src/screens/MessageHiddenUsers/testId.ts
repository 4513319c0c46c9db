/**
 * Test ids for the hidden members screen and its rows.
 */
export const TestId = {
  Wrapper: 'MessageHiddenUsersWrapper',
  ItemWrapper: 'MessageHiddenUsersItemWrapper',
  unhideButton: 'MessageHiddenUsersItemUnhideButton',
} as const;
