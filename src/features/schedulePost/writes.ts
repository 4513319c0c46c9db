import type { AxiosResponse } from 'axios';

import {
  fetchActiveScheduleRequested,
  fetchScheduleRequested,
  type Question,
} from '@/features/schedule/actions';
import type { ScheduleRecord } from '@/features/schedule/records';
import { ScheduleStatus as Standing } from '@/features/schedule/status';

import { ActionType, type SchedulePostAction, type TargetDates } from './actions';
import { patchSchedule, postSchedule } from './api';
import { ScheduleStatus, type CompletionStatus } from './status';

type Of<Type> = Extract<SchedulePostAction, { type: Type }>;

interface Write<A> {
  completionStatus: CompletionStatus;
  send(action: A): Promise<AxiosResponse<unknown>>;
  /** Whether the date stands as the member `me` wanted it: proof for a change whose answer was lost. */
  isDone(schedule: ScheduleRecord | undefined, action: A, me: number | undefined): boolean;
}

type WriteType = Exclude<
  SchedulePostAction['type'],
  'SaveScheduleFailure' | 'SaveScheduleSuccess' | 'ResetSchedulePost'
>;
export type WriteAction = Of<WriteType>;

/** The times as moments. Those that have passed may have been left out by the service. */
const ahead = (times: TargetDates) =>
  [...new Set(times.map((time) => time?.valueOf() ?? 0))]
    .filter((time) => time > Date.now())
    .toSorted((one, other) => one - other)
    .join();

/** Whether these are the times of the date, as far as they are still ahead. */
export const offers = (schedule: ScheduleRecord, times: TargetDates) =>
  ahead(schedule.targetDates.map(({ dateTime }) => dateTime)) === ahead(times);

/** Every change of a date: how it is asked for, and how it shows that it was made. */
const writes: { [Type in WriteType]: Write<Of<Type>> } = {
  [ActionType.CreateScheduleRequest]: {
    completionStatus: 'Offer',
    send: ({ targetUserId, targetDates }) => postSchedule(targetUserId, targetDates),
    isDone: (schedule, { targetDates }, me) =>
      schedule !== undefined && schedule.offerUserId === me && offers(schedule, targetDates),
  },
  [ActionType.AcceptScheduleRequest]: {
    completionStatus: 'Accept',
    send: ({ scheduleId, targetDateId }) =>
      patchSchedule(scheduleId, ScheduleStatus.Accept, { targetDateId }),
    isDone: (schedule, { targetDateId }) =>
      schedule?.status === Standing.OfferConfirmed &&
      schedule.targetDates.some(({ id, selected }) => selected && id === targetDateId),
  },
  [ActionType.DeclineScheduleRequest]: {
    completionStatus: 'Decline',
    send: ({ scheduleId }) => patchSchedule(scheduleId, ScheduleStatus.Decline),
    isDone: (schedule) => schedule?.status === Standing.OfferRejected,
  },
  [ActionType.DeleteScheduleRequest]: {
    completionStatus: 'Delete',
    send: ({ scheduleId }) => patchSchedule(scheduleId, ScheduleStatus.Delete),
    isDone: (schedule) => !schedule || schedule.status === Standing.SelfCanceld,
  },
  [ActionType.EditScheduleRequest]: {
    completionStatus: 'Edit',
    send: ({ scheduleId, targetDates }) => patchSchedule(scheduleId, ScheduleStatus.Offer, { targetDates }),
    isDone: (schedule, { targetDates }) =>
      schedule?.status === Standing.Offer && offers(schedule, targetDates),
  },
  [ActionType.CancelScheduleRequest]: {
    completionStatus: 'Cancel',
    send: ({ scheduleId }) => patchSchedule(scheduleId, ScheduleStatus.Cancel),
    // The other one may have agreed meanwhile.
    isDone: (schedule, _, me) =>
      schedule?.cancelOfferUserId === me &&
      (schedule?.status === Standing.CancelOffer || schedule?.status === Standing.CancelConfirmed),
  },
  [ActionType.AcceptCancelScheduleRequest]: {
    completionStatus: 'AcceptCancel',
    send: ({ scheduleId }) => patchSchedule(scheduleId, ScheduleStatus.AcceptCancel),
    isDone: (schedule) => schedule?.status === Standing.CancelConfirmed,
  },
};

export const writeOf = (action: WriteAction): Write<WriteAction> => writes[action.type];
export const writeTypes = Object.keys(writes) as WriteType[];

/** Where the outcome of a change can be looked up. */
export const questionAbout = (action: WriteAction): Question =>
  action.type === ActionType.CreateScheduleRequest
    ? fetchActiveScheduleRequested(action.targetUserId)
    : fetchScheduleRequested(action.scheduleId);
