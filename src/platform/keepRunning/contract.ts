/** What the phone shows as long as it lasts, in the member's language. Whoever holds the phone can read it. */
export interface Notice {
  title: string;
  text: string;
  color: string;
}

/**
 * Lets microphone and clocks go on while the phone is locked or shows another app, until the returned function is
 * called. It begins once the client is in front and may use the microphone. Whoever can't, does nothing.
 */
export type KeepRunning = (notice: Notice) => () => void;
