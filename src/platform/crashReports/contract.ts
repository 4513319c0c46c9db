/** What was going on; never a token, a password or anything a member wrote. */
export type ReportContext = Readonly<Record<string, string | number | boolean | undefined>>;

export interface CrashReports {
  start(): void;
  report(error: unknown, context?: ReportContext): void;
  /** Whom the following reports concern; undefined after a sign-out. */
  setUser(id: string | undefined): void;
  /** What the member did before, such as the name of the screen that opened. */
  breadcrumb(name: string): void;
}
