/** The service writes times as Japan reads them, with the offset: "2026-04-01T09:30:00.000+09:00". */
export const inJapan = (iso: string): string =>
  new Date(Date.parse(iso) + 9 * 3_600_000).toISOString().replace('Z', '+09:00');

export const ago = (minutes: number): string => new Date(Date.now() - minutes * 60_000).toISOString();

const hoursAhead = { JP: 9, ID: 7 };

/** The day on which a time falls for members of a country: "2026-04-01". */
export const dayIn = (country: keyof typeof hoursAhead, time: number): string =>
  new Date(time + hoursAhead[country] * 3_600_000).toISOString().slice(0, 10);

/** As its members write it: "2026-04-01", "18:30". */
export const timeIn = (country: keyof typeof hoursAhead, day: string, time: string): string =>
  new Date(`${day}T${time}:00+0${hoursAhead[country]}:00`).toISOString();
