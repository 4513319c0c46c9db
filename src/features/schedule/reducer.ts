import type { UnknownAction } from 'redux';

import { ActionType as WriteType, type SchedulePostAction } from '@/features/schedulePost/actions';

import { ActionType, type Question, type ScheduleAction } from './actions';
import type { AppointmentReminds, ScheduleRecord } from './records';

/**
 * The date with one member, as the service told it last, and what the member is reminded of. Changes of the date are
 * in `schedulePost`, all dates of the member in `scheduleList`.
 */
export interface ScheduleState {
  requesting: boolean;
  failed: boolean;
  succeeded: boolean;
  /** Which date is meant. */
  question?: Question;
  /** The service has answered, and the member has changed nothing since: no `schedule` means that there is none. */
  isKnown: boolean;
  schedule?: ScheduleRecord;
  appointmentReminds?: AppointmentReminds;
  /**
   * The same until the member has closed the card with them, also over a restart: the service tells some of them only
   * once.
   */
  unreadReminds?: AppointmentReminds;
  isVisibleAppointmentRemindsModal: boolean;
}

const initialState: ScheduleState = {
  requesting: false,
  failed: false,
  succeeded: false,
  isKnown: false,
  isVisibleAppointmentRemindsModal: false,
};

const isSame = (one: Question | undefined, other: Question) =>
  one?.type === ActionType.FetchScheduleRequest && other.type === ActionType.FetchScheduleRequest
    ? one.scheduleId === other.scheduleId
    : one?.type === ActionType.FetchActiveScheduleRequest &&
      other.type === ActionType.FetchActiveScheduleRequest &&
      one.userId === other.userId;

function asked(state: ScheduleState, question: Question): ScheduleState {
  const isKnown = state.isKnown && isSame(state.question, question);
  return {
    ...state,
    requesting: true,
    failed: false,
    succeeded: false,
    question,
    isKnown,
    schedule: isKnown ? state.schedule : undefined,
  };
}

/** What has happened, without the counts of dates: those are as the service has them now. */
const newsOf = (reminds: AppointmentReminds): AppointmentReminds =>
  Object.fromEntries(Object.entries(reminds).filter(([, isTold]) => isTold === true));

const isEmpty = (reminds: AppointmentReminds) => Object.keys(reminds).length === 0;

function reminded(state: ScheduleState, told: AppointmentReminds): ScheduleState {
  const { unreadReminds: unread } = state;
  if (!unread) return { ...state, appointmentReminds: told, unreadReminds: isEmpty(told) ? undefined : told };
  const all = isEmpty(told) ? unread : { ...unread, ...told, ...newsOf(unread) };
  return { ...state, appointmentReminds: all, unreadReminds: all };
}

export function scheduleReducer(state = initialState, unknown: UnknownAction): ScheduleState {
  const action = unknown as ScheduleAction | SchedulePostAction;
  switch (action.type) {
    case ActionType.FetchScheduleRequest:
    case ActionType.FetchActiveScheduleRequest:
      return asked(state, action);
    case ActionType.FetchScheduleSuccess: {
      const { question = state.question, schedule } = action;
      if (question !== state.question) return state;
      return { ...state, requesting: false, failed: false, succeeded: true, isKnown: true, schedule };
    }
    case ActionType.FetchScheduleFailure: {
      const { question = state.question } = action;
      return question === state.question
        ? { ...state, requesting: false, failed: true, succeeded: false }
        : state;
    }
    // The screen goes on showing what was there before, until it has said what was done.
    case WriteType.SaveScheduleSuccess:
      return { ...state, isKnown: false };
    case ActionType.FetchAppointmentsRemindSucceeded:
      return reminded(state, action.appointmentReminds);
    case ActionType.SetIsVisibleAppointmentRemindsModal: {
      const { isVisible } = action;
      return {
        ...state,
        isVisibleAppointmentRemindsModal: isVisible,
        unreadReminds: isVisible ? state.unreadReminds : undefined,
      };
    }
    default:
      return state;
  }
}

/** What was left unread shows with the next answer, and with its counts. */
export function restoredSchedule(slice: ScheduleState): ScheduleState {
  const news = newsOf(slice.unreadReminds ?? {});
  return { ...slice, unreadReminds: isEmpty(news) ? undefined : news };
}
