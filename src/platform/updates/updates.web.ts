import type { FetchUpdate } from './contract';

/** A page is always as new as its last load. */
export const fetchUpdate: FetchUpdate = async () => undefined;
