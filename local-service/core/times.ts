/** The service writes times as Japan reads them, with the offset: "2026-04-01T09:30:00.000+09:00". */
export const inJapan = (iso: string): string =>
  new Date(Date.parse(iso) + 9 * 3_600_000).toISOString().replace('Z', '+09:00');

export const ago = (minutes: number): string => new Date(Date.now() - minutes * 60_000).toISOString();
