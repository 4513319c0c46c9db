const day = 86_400_000;

/** The whole days until a mission ends; nothing for one that has more than a year. */
export function daysLeft(limitDate: string, now = Date.now()): number | undefined {
  const days = (Date.parse(limitDate) - now) / day;
  return days > 365 || Number.isNaN(days) ? undefined : Math.max(0, Math.ceil(days));
}
