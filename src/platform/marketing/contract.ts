export type EventValues = Readonly<Record<string, string | number | boolean | null | undefined>>;

/** What the service's staff set from afar, and pushes of the service's own. */
export interface MarketingExtras {
  fetchVariables(): Promise<void>;
  /** What was fetched under this name; undefined when there is nothing. */
  variable(name: string): unknown;
  trackVariables(outcome: 'shown' | 'clicked', names: readonly string[], values?: EventValues): void;
  /** Tells the service where its pushes reach this phone. */
  registerForPushes(): Promise<void>;
}

/** Never fails and never keeps anybody waiting. */
export interface Marketing extends MarketingExtras {
  view(name: string, title?: string): void;
  track(name: string, values?: EventValues): void;
  /** What the marketing service knows about the member from now on. */
  identify(values: EventValues): Promise<void>;
}
