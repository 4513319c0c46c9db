/*
 * Joins a member's profile, a date and its review state into one flat row, described once as a
 * schema and once as the mapping from the service's item.
 */
import { z } from 'zod';

import { GeneralProfileRecord, generalProfileObject } from '@/api/profileRecords';
import { record, wire, type Wire } from '@/api/record';
import { scheduleObject, ScheduleRecord } from '@/features/schedule/records';

/** A date in the list, with the member whom it is about. */
export const ScheduleWithProfileRecord = record('ScheduleWithProfileRecord', () =>
  GeneralProfileRecord.schema()
    .and(ScheduleRecord.schema())
    .and(z.object({ isPast: z.boolean(), reviewed: z.boolean(), reviewable: z.boolean() })),
);
export type ScheduleWithProfileRecord = z.infer<ReturnType<typeof ScheduleWithProfileRecord.schema>>;

/**
 * Takes `isPast` first, because the item itself isn't asked for it: the list it came in decides.
 */
export const scheduleWithProfileObject = (isPast: boolean) => (item: Wire) => {
  const { reviewed, reviewable } = wire(item.review_status);
  return { ...generalProfileObject(item), ...scheduleObject(item), isPast, reviewed, reviewable };
};
