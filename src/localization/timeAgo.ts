import dayjs from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';
import utc from 'dayjs/plugin/utc';

dayjs.extend(relativeTime);
dayjs.extend(utc);

/** In milliseconds. The service's times are in UTC, whether they say so or not. */
export const serviceTime = (moment: string): number => dayjs.utc(moment).valueOf();

/** "2 hours ago", in the member's language. A clock that is behind the service's makes nothing lie ahead. */
export const timeAgo = (moment: string, now = Date.now()): string =>
  dayjs(Math.min(serviceTime(moment), now)).from(now);
