import type { UnknownAction } from 'redux';

import { noticeKey } from '@/features/notification/noticeKey';

import { ActionType, type NotificationDetailAction } from './actions';
import type { Notification } from './records';

/** The notice that was opened last. */
export interface NotificationDetailState {
  requesting: boolean;
  failed: boolean;
  /** Which one was asked for, and nothing before the first. */
  asked?: string;
  /** What it says, once that has arrived. */
  notificationDetail?: Notification;
}

const initialState: NotificationDetailState = { requesting: false, failed: false };

export function notificationDetailReducer(
  state = initialState,
  unknown: UnknownAction,
): NotificationDetailState {
  const action = unknown as NotificationDetailAction;
  switch (action.type) {
    case ActionType.NotificationDetailRequest: {
      const asked = noticeKey(action);
      // Opened again, it is there at once.
      const known = asked === state.asked ? state.notificationDetail : undefined;
      return { requesting: true, failed: false, asked, notificationDetail: known };
    }
    case ActionType.NotificationDetailSuccess:
      return { ...state, requesting: false, notificationDetail: action.payload.notificationDetail };
    case ActionType.NotificationDetailFailure:
      return { ...state, requesting: false, failed: true };
    default:
      return state;
  }
}
