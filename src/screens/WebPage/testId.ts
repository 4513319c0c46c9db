/**
 * Names the element by which tests find the web page.
 */
export const TestId = { Wrapper: 'WebPageWrapper' } as const;
