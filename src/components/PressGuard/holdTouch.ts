import type { HoldTouch } from './contract';

/** On phones a press belongs to what lay under the finger as it began. */
export const holdTouch: HoldTouch = () => {};
