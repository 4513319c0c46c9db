/** The elements of the meet-up board, for those who look for them by name. */
export const TestId = {
  BulletinBoardBottomMenuButton: 'BulletinBoardBottomMenuButton',
  Wrapper: 'MeetUpWrapper',
  FirstProfilePicture: 'FirstProfilePicture',
  YourOwnPost: 'MeetUPYourOwnPost',
} as const;
