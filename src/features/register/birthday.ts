const datePattern = /^(\d{4})-(\d{1,2})-(\d{1,2})$/;

/** Midnight of the birthday on this phone, or nothing when the parts make no date of the calendar. */
export function parseBirthday(
  year: string | null,
  month: string | null,
  day: string | null,
): Date | undefined {
  const parts = datePattern.exec(`${year}-${month}-${day}`)?.slice(1).map(Number);
  if (!parts) return undefined;
  const [y = 0, m = 0, d = 0] = parts;
  const date = new Date(2000, 0, 1);
  date.setFullYear(y, m - 1, d);
  return date.getMonth() === m - 1 && date.getDate() === d ? date : undefined;
}

/** The day on which somebody turns `years`; a birthday on 29 February falls on the 28th in other years. */
export function turns(years: number, birthday: Date): Date {
  const date = new Date(birthday);
  date.setFullYear(birthday.getFullYear() + years);
  if (date.getMonth() !== birthday.getMonth()) date.setDate(0);
  return date;
}

export const isAtLeast = (years: number, birthday: Date, now = new Date()): boolean =>
  turns(years, birthday) <= now;

const earliestBirthday = new Date(1900, 0, 1);

export const isCredible = (birthday: Date): boolean => birthday >= earliestBirthday;
