import type { Dayjs } from 'dayjs';

import type { ActionsOf } from '@/workflow/actionsOf';

import type { CompletionStatus } from './status';

export const ActionType = {
  CreateScheduleRequest: 'CreateScheduleRequest',
  AcceptScheduleRequest: 'AcceptScheduleRequest',
  DeclineScheduleRequest: 'DeclineScheduleRequest',
  DeleteScheduleRequest: 'DeleteScheduleRequest',
  EditScheduleRequest: 'EditScheduleRequest',
  CancelScheduleRequest: 'CancelScheduleRequest',
  AcceptCancelScheduleRequest: 'AcceptCancelScheduleRequest',
  SaveScheduleFailure: 'SaveScheduleFailure',
  SaveScheduleSuccess: 'SaveScheduleSuccess',
  ResetSchedulePost: 'ResetSchedulePost',
} as const;

/** The times that are offered, row by row; a row may be empty. */
export type TargetDates = readonly (Dayjs | undefined)[];

interface OfScheduled {
  scheduleId: number;
}

/** Under which the form for a date keeps what is entered: one that is there, or a new one with a member. */
export const draftKeyOf = ({ scheduleId, targetUserId }: { scheduleId?: number; targetUserId?: number }) =>
  scheduleId === undefined ? (`newSchedule/${targetUserId}` as const) : (`schedule/${scheduleId}` as const);
type ScheduleDraftKey = ReturnType<typeof draftKeyOf>;

export const createScheduleRequested = (offer: { targetUserId: number; targetDates: TargetDates }) => ({
  type: ActionType.CreateScheduleRequest,
  ...offer,
});
export const acceptScheduleRequested = (choice: OfScheduled & { targetDateId?: number }) => ({
  type: ActionType.AcceptScheduleRequest,
  ...choice,
});
export const declineScheduleRequested = ({ scheduleId }: OfScheduled) => ({
  type: ActionType.DeclineScheduleRequest,
  scheduleId,
});
/** Takes the member's own offer back. */
export const deleteScheduleRequested = ({ scheduleId }: OfScheduled) => ({
  type: ActionType.DeleteScheduleRequest,
  scheduleId,
});
export const editScheduleRequested = (offer: OfScheduled & { targetDates: TargetDates }) => ({
  type: ActionType.EditScheduleRequest,
  ...offer,
});
/** Asks the other one to call the date off. */
export const cancelScheduleRequested = ({ scheduleId }: OfScheduled) => ({
  type: ActionType.CancelScheduleRequest,
  scheduleId,
});
export const acceptCancelScheduleRequested = ({ scheduleId }: OfScheduled) => ({
  type: ActionType.AcceptCancelScheduleRequest,
  scheduleId,
});

export const saveScheduleSucceeded = (completionStatus: CompletionStatus, draftKey?: ScheduleDraftKey) => ({
  type: ActionType.SaveScheduleSuccess,
  completionStatus,
  draftKey,
});
export const saveScheduleFailed = () => ({ type: ActionType.SaveScheduleFailure });
/** Another date is looked at: nobody waits for the last change any more. */
export const resetSchedulePost = () => ({ type: ActionType.ResetSchedulePost });

export type SchedulePostAction = ActionsOf<typeof import('./actions')>;
