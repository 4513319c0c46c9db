/** The other windows of a browser in which the client is open. They share all that it stores. */
export interface OtherWindows {
  tell(news: string): void;
  onNews(listener: (news: string) => void): void;
  /** Begins this window again from the start. */
  startAnew(): void;
}
