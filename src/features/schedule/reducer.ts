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
  /** The member has closed the card with them. Until then they stay: the service tells some of them only once. */
  hasReadReminds: boolean;
  isVisibleAppointmentRemindsModal: boolean;
}

const initialState: ScheduleState = {
  requesting: false,
  failed: false,
  succeeded: false,
  isKnown: false,
  hasReadReminds: true,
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

/** What was told before and not yet read, beside the news. Counts are as the service has them now. */
const joined = (unread: AppointmentReminds, news: AppointmentReminds): AppointmentReminds => ({
  ...unread,
  ...news,
  ...Object.fromEntries(Object.entries(unread).filter(([, isTold]) => isTold === true)),
});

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
    case ActionType.FetchAppointmentsRemindSucceeded: {
      const { appointmentReminds: news } = action;
      const isNothing = Object.keys(news).length === 0;
      if (state.hasReadReminds) return { ...state, appointmentReminds: news, hasReadReminds: isNothing };
      return isNothing
        ? state
        : { ...state, appointmentReminds: joined(state.appointmentReminds ?? {}, news) };
    }
    case ActionType.SetIsVisibleAppointmentRemindsModal: {
      const { isVisible } = action;
      return {
        ...state,
        isVisibleAppointmentRemindsModal: isVisible,
        hasReadReminds: !isVisible || state.hasReadReminds,
      };
    }
    default:
      return state;
  }
}
