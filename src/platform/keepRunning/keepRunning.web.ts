import type { KeepRunning } from './contract';

/** A page that is heard goes on by itself. */
export const keepRunning: KeepRunning = () => () => undefined;
