import dayjs from 'dayjs';

/** By the phone's clock; whatever is no time stands as the service wrote it. */
export function noticeTime(createdAt: string | null): string {
  const time = dayjs(createdAt);
  return time.isValid() ? time.format('YYYY/MM/DD HH:mm') : (createdAt ?? '');
}
