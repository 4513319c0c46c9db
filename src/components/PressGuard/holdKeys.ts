import type { HoldKeys } from './contract';

/** Phones are pressed by fingers. */
export const holdKeys: HoldKeys = () => () => {};
