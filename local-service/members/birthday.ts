/** How old somebody with this birthday is on a day. */
export function ageOn(birthday: string, day: Date): number {
  const [year = 0, month = 1, date = 1] = birthday.split('-').map(Number);
  const before = day.getMonth() + 1 < month || (day.getMonth() + 1 === month && day.getDate() < date);
  return day.getFullYear() - year - (before ? 1 : 0);
}

/** The birthday of somebody who is of this age now and has been for so many days: at least 1, at most 364. */
export function birthdayOf(age: number, days: number, now: Date): string {
  const last = new Date(Date.UTC(now.getFullYear(), now.getMonth(), now.getDate() - days));
  return new Date(Date.UTC(last.getUTCFullYear() - age, last.getUTCMonth(), last.getUTCDate()))
    .toISOString()
    .slice(0, 10);
}
