/** Short texts that nobody but this client may read: tokens, passwords, the passcode. */
export interface Secrets {
  get(key: string): Promise<string | null>;
  set(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
}
