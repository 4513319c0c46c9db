import dayjs, { type Dayjs } from 'dayjs';

import { t } from '@/localization/translate';

/** When somebody wrote, as short as a row can say it: the time, yesterday, the weekday, or else the date. */
export function getDateString(date: string | null | undefined, now: Dayjs = dayjs()): string {
  const time = dayjs(date || null);
  if (!time.isValid()) return '';
  const days = now.startOf('day').diff(time.startOf('day'), 'day');
  if (days === 0) return time.format('H:mm');
  if (days === 1) return t('date.Yesterday');
  return time.format(days < 7 ? 'dddd' : 'YYYY/M/DD');
}
