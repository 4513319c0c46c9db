/** Where this installation came from; empty texts while unknown. */
export interface AttributionDetails {
  trackerToken: string;
  trackerName: string;
  networkName: string;
}

/** Never fails and never keeps anybody waiting: what isn't known soon is empty. */
export interface Attribution {
  start(): void;
  /** The event by the token that the service issued for it, with what the service passes on. */
  event(token: string, parameters?: Readonly<Record<string, string>>): void;
  attributionId(): Promise<string>;
  trackerToken(): Promise<string>;
  details(): Promise<AttributionDetails>;
}
