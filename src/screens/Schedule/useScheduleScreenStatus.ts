import type { Dayjs } from 'dayjs';

import { userIdSelector } from '@/features/login/selectors';
import type { ScheduleRecord } from '@/features/schedule/records';
import { scheduleSelector } from '@/features/schedule/selectors';
import { ScheduleStatus } from '@/features/schedule/status';
import { useAppSelector } from '@/store/hooks';

const over: readonly (string | undefined)[] = [
  ScheduleStatus.CancelConfirmed,
  ScheduleStatus.OfferRejected,
  ScheduleStatus.SelfCanceld,
];

/** A date that is agreed has passed with its own time; one that isn't, with the last to choose from. */
function isPast(schedule: ScheduleRecord | undefined, now: Dayjs): boolean {
  const dates = schedule?.targetDates ?? [];
  const agreed = dates.find(({ selected }) => selected);
  const times = (agreed ? [agreed] : dates).map(({ dateTime }) => dateTime.valueOf());
  // Of a time that can't be read nobody knows whether it is over: no comparison with it holds.
  return times.length > 0 && now.valueOf() > Math.max(...times);
}

/** What a date is to the member `me`, and with it what the screen shows. */
export function scheduleScreenStatus(
  schedule: ScheduleRecord | undefined,
  me: number | undefined,
  now: Dayjs,
) {
  const { status, offeredUserId, cancelOfferUserId } = schedule ?? {};
  const isChoose = status === ScheduleStatus.Offer && offeredUserId === me;
  const isInvalidSchedule = isPast(schedule, now) || over.includes(status);
  const isRequestCancel = status === ScheduleStatus.CancelOffer && cancelOfferUserId === me;
  const isRequestedCancel = status === ScheduleStatus.CancelOffer && cancelOfferUserId !== me;
  const isDetail =
    status === ScheduleStatus.OfferConfirmed || isInvalidSchedule || isRequestCancel || isRequestedCancel;
  return { isChoose, isDetail, isInvalidSchedule, isRequestCancel, isRequestedCancel };
}

export function useScheduleScreenStatus(clock: () => Dayjs) {
  const schedule = useAppSelector(scheduleSelector);
  const me = useAppSelector(userIdSelector);
  return scheduleScreenStatus(schedule, me, clock());
}
