/** Fails for an address that nothing can open, and for every address that would run a script. */
export type OpenLink = (url: string) => Promise<void>;
export type CanOpenLink = (url: string) => Promise<boolean>;
/** The link that started the client, once: later calls get nothing. */
export type TakeLaunchLink = () => Promise<string | null>;
/** Links that arrive while the client runs. */
export type OnLink = (listener: (url: string) => void) => () => void;
