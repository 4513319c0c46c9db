import type { OnScreenshot } from './contract';

/** A page isn't told. */
export const onScreenshot: OnScreenshot = () => () => undefined;
