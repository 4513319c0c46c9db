import dayjs, { type ConfigType, type Dayjs } from 'dayjs';

import { t } from '@/localization/translate';

/** When on its day a date takes place. */
export const TimeZone = { Whenever: 0, Morning: 1, Noon: 2, Evening: 3, Night: 4 } as const;
export type TimeZone = (typeof TimeZone)[keyof typeof TimeZone];

const names = ['whenever', 'morning', 'noon', 'evening', 'night'] as const;
const text = (key: string) => t(`meetUp.timeOfDay.${key}`);

/** The day and the time of day of a date, with a word for today and tomorrow. `clock` tells what time it is. */
export function formatMeetUpTime(clock: () => Dayjs, day: ConfigType, timeslot: TimeZone): string {
  const date = dayjs(day);
  const near = ['today', 'tomorrow'].find((_, days) => date.isSame(clock().add(days, 'day'), 'day'));
  return [near && text(near), date.format('M/D'), text(names[timeslot])].filter(Boolean).join(' ');
}
