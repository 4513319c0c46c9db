import dayjs from 'dayjs';

import type { InstantDate } from './records';

/** Minutes and seconds until an offer ends: "2:05", "120:00", and "0:00" once it has. */
export function timeLeft(endAt: string, now: number): string {
  const seconds = Math.max(0, Math.trunc((dayjs(endAt).valueOf() - now) / 1000));
  return `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;
}

export const hasEnded = ({ endAt }: InstantDate, now: number, grace = 0): boolean =>
  dayjs(endAt).valueOf() + grace <= now;
