export interface PushMessage {
  title?: string;
  body?: string;
  /** What the sender put in besides, such as `push_link`. */
  data: Readonly<Record<string, unknown>>;
}

export interface Push {
  /** Asks the member nothing. The name is what Android's settings call the client's notifications. */
  start(options: { channelName: string }): void;
  /** Whether the member sees pushes. */
  isEnabled(): Promise<boolean>;
  /** Asks where the system still lets us ask. `onToken` then hears of the token: on iOS with a yes, on Android always. */
  requestPermission(): Promise<boolean>;
  /** The address of this phone, now and whenever the system changes it. */
  onToken(listener: (token: string) => void): () => void;
  /** Pushes that arrive while the client is in front; the system shows them by itself. */
  onReceived(listener: (message: PushMessage) => void): () => void;
  /** The member tapped a push, also the one that started the client. */
  onTapped(listener: (message: PushMessage) => void): () => void;
  /** Shows a notification of the client's own. */
  show(message: PushMessage): Promise<void>;
}
