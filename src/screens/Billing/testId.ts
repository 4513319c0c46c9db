export const TestId = { Wrapper: 'BillingWrapper' } as const;
