import dayjs from 'dayjs';

/** Minutes and seconds until an offer ends: "2:05", "120:00", and "0:00" once it has. */
export function timeLeft(endAt: string, now: number): string {
  const seconds = Math.max(0, Math.trunc((dayjs(endAt).valueOf() - now) / 1000));
  return `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;
}
