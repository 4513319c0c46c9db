export interface AlertButton {
  text: string;
  onPress?: () => void;
  style?: 'default' | 'cancel' | 'destructive';
}

export interface AlertOptions {
  /** Whether a press outside the alert, or the back button, closes it without an answer. */
  cancelable?: boolean;
  /**
   * A link or the passcode lock that leads away takes no answer back: each stays right anywhere, such as "try again", or looks
   * itself where the member is.
   */
  holdsAnywhere?: boolean;
}

/** One to three buttons, in this order; without any there is one that only closes the alert. */
export type ShowAlert = (
  title?: string,
  message?: string,
  buttons?: AlertButton[],
  options?: AlertOptions,
) => void;
