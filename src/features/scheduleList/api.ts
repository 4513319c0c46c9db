/*
 * Fetches one page of the member's dates and turns the reply into rows for both tabs, along with
 * the page size that the reducer needs to tell where a tab ends.
 */
import { z } from 'zod';

import { record, requireRecord, requireRows } from '@/api/record';
import { bodyOf, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

import { ScheduleWithProfileRecord, scheduleWithProfileObject } from './records';

/** A page brings dates of both kinds. */
export const getScheduleList = (page: number) =>
  memberRequest({ path: '/v3/users/appointments', query: { page }, quiet: true });

const DisplayCount = record('disp_count', () => z.number());

export function parseFetchScheduleListResponse(reply: Reply) {
  const { user_appointments: future, user_appointments_past: past, disp_count } = bodyOf(reply);
  // A list that is missing or `null` counts as empty, and unreadable rows are left out. The page
  // size has no such fallback: without it the whole page fails.
  const rowsOf = (list: unknown, isPast: boolean) =>
    requireRows(ScheduleWithProfileRecord, list ?? [], scheduleWithProfileObject(isPast));
  return {
    futureList: rowsOf(future, false),
    pastList: rowsOf(past, true),
    displayCount: requireRecord(DisplayCount, disp_count),
  };
}
export type SchedulePage = ReturnType<typeof parseFetchScheduleListResponse>;
