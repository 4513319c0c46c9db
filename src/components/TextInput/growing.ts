import { Platform } from 'react-native';

/** Browsers let a field of several lines grow with its text only on demand. */
export const growing = Platform.OS === 'web' ? ({ fieldSizing: 'content' } as object) : undefined;
