export const TestId = { Wrapper: 'wrapper', LikesBottomMenuButton: 'LikesBottomMenuButton' } as const;
