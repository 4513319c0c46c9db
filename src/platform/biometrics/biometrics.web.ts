import type { RecogniseOwner } from './contract';

/** A page has no such question that works without a server of its own. */
export const recogniseOwner: RecogniseOwner = async () => false;
