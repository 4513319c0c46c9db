/*
 * Offers a date with a multipart POST and makes each later change with a PATCH on the same path
 * plus the date's id. Times go out as one comma-joined string.
 */
import dayjs from 'dayjs';

import { memberRequest } from '@/api/request';

import type { TargetDates } from './actions';
import type { ScheduleStatus } from './status';

const path = '/v3/users/appointments';

/** "Mon Dec 21 2026 13:00:00 GMT+0900", in English whatever the member reads; an empty row stays empty. */
export const joinTargetDates = (rows: TargetDates): string =>
  rows
    .map((row) => row && dayjs(row.valueOf()).locale('en').format('ddd MMM DD YYYY HH:mm:ss [GMT]ZZ'))
    .join(',');

export const postSchedule = (targetUserId: number, targetDates: TargetDates) =>
  memberRequest({
    path,
    multipart: { target_user_id: targetUserId, target_dates: joinTargetDates(targetDates) },
    quiet: true,
  });

interface Details {
  /** The accepted time. */
  targetDateId?: number;
  targetDates?: TargetDates;
}

/**
 * An id of 0 counts as none because of the `||`. Times are joined only when they are given, but an
 * empty list is truthy and goes out as an empty string.
 */
export const patchSchedule = (
  scheduleId: number,
  status: ScheduleStatus,
  { targetDateId, targetDates }: Details = {},
) =>
  memberRequest({
    method: 'patch',
    path: `${path}/${scheduleId}`,
    multipart: {
      status,
      user_appointment_detail_id: targetDateId || undefined,
      target_dates: targetDates && joinTargetDates(targetDates),
    },
    quiet: true,
  });
