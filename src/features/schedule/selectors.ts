/*
 * Reads the schedule state for screens and sagas: the question asked last, how its request stands,
 * the date that answers it, and the reminders. A missing date alone doesn't say why it is missing,
 * so `isWithoutScheduleSelector` also weighs the question and whether an answer is known.
 */
import type { RootState } from '@/store/rootReducer';

import { ActionType } from './actions';

export const requestingSelector = (state: RootState) => state.schedule.requesting;
export const failedSelector = (state: RootState) => state.schedule.failed;
export const questionSelector = (state: RootState) => state.schedule.question;
export const scheduleSelector = (state: RootState) => state.schedule.schedule;

/** Whether the service has said that there is no date with this member. */
export const isWithoutScheduleSelector = (userId: number | undefined) => (state: RootState) => {
  // After a `null` answer about member 12 this is true for 12 and false for 9. A question by the
  // date's id never counts, as it names no member.
  const { question, isKnown, schedule } = state.schedule;
  const isAboutThem = question?.type === ActionType.FetchActiveScheduleRequest && question.userId === userId;
  return isAboutThem && isKnown && !schedule;
};

/** Those among which the date is chosen. */
export const targetDatesSelector = (state: RootState) => state.schedule.schedule?.targetDates;
export const selectedTargetDateSelector = (state: RootState) =>
  targetDatesSelector(state)?.find(({ selected }) => selected);

export const appointRemindsSelector = (state: RootState) => state.schedule.appointmentReminds;
export const isVisibleAppointmentRemindsModalSelector = (state: RootState) =>
  state.schedule.isVisibleAppointmentRemindsModal;
