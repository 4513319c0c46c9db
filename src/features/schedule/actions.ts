import type { ActionsOf } from '@/workflow/actionsOf';

import type { AppointmentReminds, ScheduleRecord } from './records';

export const ActionType = {
  FetchScheduleRequest: 'FetchScheduleRequest',
  FetchActiveScheduleRequest: 'FetchActiveScheduleRequest',
  FetchScheduleFailure: 'FetchScheduleFailure',
  FetchScheduleSuccess: 'FetchScheduleSuccess',
  RefreshSchedule: 'RefreshSchedule',
  FetchAppointmentsRemindRequested: 'FetchAppointmentsRemindRequested',
  FetchAppointmentsRemindSucceeded: 'FetchAppointmentsRemindSucceeded',
  SetIsVisibleAppointmentRemindsModal: 'SetIsVisibleAppointmentRemindsModal',
} as const;

export const fetchScheduleRequested = (scheduleId: number) => ({
  type: ActionType.FetchScheduleRequest,
  scheduleId,
});
/** Asks for the date that the member has, or arranges, with another one. */
export const fetchActiveScheduleRequested = (userId?: number) => ({
  type: ActionType.FetchActiveScheduleRequest,
  userId,
});

/** Which date was asked for. An answer names its question: one to an earlier question changes nothing. */
export type Question = ReturnType<typeof fetchScheduleRequested | typeof fetchActiveScheduleRequested>;

/** Without a date there is none. */
export const fetchScheduleSucceeded = (schedule: ScheduleRecord | undefined, question?: Question) => ({
  type: ActionType.FetchScheduleSuccess,
  schedule,
  question,
});
export const fetchScheduleFailed = (question?: Question) => ({
  type: ActionType.FetchScheduleFailure,
  question,
});

/** Something has changed: the last question is asked again, while what is known stays on the screen. */
export const refreshSchedule = () => ({ type: ActionType.RefreshSchedule });

export const fetchAppointmentsRemindRequested = () => ({ type: ActionType.FetchAppointmentsRemindRequested });
export const fetchAppointmentsRemindSucceeded = (appointmentReminds: AppointmentReminds) => ({
  type: ActionType.FetchAppointmentsRemindSucceeded,
  appointmentReminds,
});
export const setIsVisibleAppointmentRemindsModal = (isVisible: boolean) => ({
  type: ActionType.SetIsVisibleAppointmentRemindsModal,
  isVisible,
});

export type ScheduleAction = ActionsOf<typeof import('./actions')>;
