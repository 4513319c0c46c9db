export type EventValues = Readonly<Record<string, string | number | boolean | null | undefined>>;

/** Never fails and never keeps anybody waiting. */
export interface Marketing {
  view(name: string, title?: string): void;
  track(name: string, values?: EventValues): void;
  /** What the marketing service knows about the member from now on. */
  identify(values: EventValues): Promise<void>;
}
