/**
 * Looks for a newer version of the client's own code and fetches it; the next start uses it. Nobody is
 * interrupted, and a failure is tried again at the next call.
 */
export type FetchUpdate = () => Promise<void>;
