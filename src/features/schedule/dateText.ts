import dayjs, { type Dayjs } from 'dayjs';

/** A time in the phone's zone and the member's language of now: both may have changed since it came. */
export function dateText(time: Dayjs, format: string): string {
  const moment = dayjs(time.valueOf());
  return moment.isValid() ? moment.format(format) : '–';
}
