/** What the client that stood here before has left in the phone's own settings. */
export interface FormerApp {
  readAll(): Promise<Record<string, unknown>>;
  /** Empties one of its settings, so that nobody reads it again. */
  forget(key: string): Promise<void>;
}
