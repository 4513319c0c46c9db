import dayjs from 'dayjs';
import { z } from 'zod';

import { record, requireRows } from '@/api/record';
import { bodyOf, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

import { ProfileRecordSchema, visitorObject, type VisitorDay } from './records';

export const getVisitors = (page: number) =>
  memberRequest({ path: '/v3/users/visitors', query: { page }, quiet: true });

/** The day stands beside its visitors, who are checked one by one. */
const VisitorRecordSchema = record('VisitorDay', () =>
  z.object({
    visitDate: z.string().refine((date) => dayjs(date).isValid()),
    profiles: z.array(z.unknown()),
  }),
);

/** `sent` counts visitors, not days. */
export function parseVistorListResponse(reply: Reply): { visitorList: VisitorDay[]; sent: number } {
  const days = requireRows(VisitorRecordSchema, bodyOf(reply).visitors ?? []).rows.map(
    ({ visitDate, profiles }) => ({
      visitDate: dayjs(visitDate).format('M/D(ddd)'),
      visitors: requireRows(ProfileRecordSchema, profiles, visitorObject),
    }),
  );
  return {
    visitorList: days.map(({ visitDate, visitors }) => ({ visitDate, data: visitors.rows })),
    sent: days.reduce((sum, { visitors }) => sum + visitors.sent, 0),
  };
}
