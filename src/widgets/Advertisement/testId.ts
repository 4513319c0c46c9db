/**
 * Lets tests find the advertisement's wrapper by a fixed identifier.
 */
export const TestId = { Wrapper: 'AdvertisementWrapper' } as const;
