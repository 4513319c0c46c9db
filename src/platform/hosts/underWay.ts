import { createCount } from './count';

/**
 * What the member has set going and can't see yet, such as a screen whose code is on its way. In browsers a spinner says so
 * after a moment; phones have all code, and are quick with photos.
 */
export const underWay = createCount();
