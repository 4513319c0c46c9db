export const TestId = { Wrapper: 'WebPageWrapper', CloseButton: 'WebPageCloseButton' } as const;
