/** Photos and movies taken with the client's own camera, unedited; spelt as the service wants it. */
export const RawCameraType = { Image: 'image', Video: 'movie' } as const;
export type RawCameraType = (typeof RawCameraType)[keyof typeof RawCameraType];
