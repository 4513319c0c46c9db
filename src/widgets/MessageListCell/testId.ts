/**
 * Gives the row the test id it carries when none is passed in.
 */
export const TestID = { MessageListCell: 'MessageListCell' } as const;
