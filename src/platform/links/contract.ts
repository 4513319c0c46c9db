/**
 * Fails for an address that no app opens, as far as the system tells, and for every address that would run a script.
 * The client's own links come straight back by `OnLink`.
 */
export type OpenLink = (url: string) => Promise<void>;
/** The link that the client's window was opened with. */
export type ReadLaunchLink = () => Promise<string | null>;
/** Links that arrive while the client runs. */
export type OnLink = (listener: (url: string) => void) => () => void;
