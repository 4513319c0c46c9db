import dayjs, { type Dayjs } from 'dayjs';

import type { TimeZone } from '@/features/meetUp/meetUpTime';
import { t } from '@/localization/translate';

/** The last day that can be chosen lies three days ahead. */
const postableDays = 4;

const near = ['Today', 'Tomorrow'];

/** A day as the form shows it and the service reads it: "Today 3/7(Sat)". The board has a label of its own. */
export function formatMeetUpTime(clock: () => Dayjs, day: string): string {
  const date = dayjs(day);
  const word = near.find((_, days) => date.isSame(clock().add(days, 'day'), 'day'));
  return [word && t(`meetUpPost.targetDate.${word}`), date.format('M/D(ddd)')].filter(Boolean).join(' ');
}

/** The days that a post can be for, as "2026-12-31". */
export const formatPostableDays = (clock: () => Dayjs): string[] =>
  Array.from({ length: postableDays }, (_, days) => clock().add(days, 'day').format('YYYY-MM-DD'));

export interface PostTime {
  /** As "2026-12-31". */
  day?: string;
  timeZone?: TimeZone;
}
