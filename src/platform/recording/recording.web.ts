import type { UseIsRecorded } from './contract';

/** A page isn't told. */
export const useIsRecorded: UseIsRecorded = () => false;
