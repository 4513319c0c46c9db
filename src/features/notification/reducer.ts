import type { UnknownAction } from 'redux';

import { pagedList, type Paged } from '@/workflow/pages';

import { ActionType, type NotificationAction } from './actions';
import { noticeKey } from './noticeKey';
import type { Notification } from './records';

/** A full page of the service's. */
const pageSize = 20;

/** The service's notices, while their list is open, and those that it wants read wherever the member is. */
export interface NotificationState extends Paged {
  notifications: readonly Notification[];
  pageNumber: number;
  isRequestingNotifications: boolean;
  refreshing: boolean;
  failed: boolean;
  succeeded: boolean;
  hasFetchedNotifications: boolean;
  isFinishedPaging: boolean;
  allReadRequesting: boolean;
  /** There until the member has closed them. */
  emergencyNotifications: readonly Notification[];
  isRequestingEmergencyNotifications: boolean;
}

const initialState: NotificationState = {
  notifications: [],
  pageNumber: 1,
  isRequestingNotifications: false,
  refreshing: false,
  failed: false,
  succeeded: false,
  hasFetchedNotifications: false,
  isFinishedPaging: false,
  allReadRequesting: false,
  emergencyNotifications: [],
  isRequestingEmergencyNotifications: false,
};

export const list = pagedList(initialState, 'notifications', {
  isFlat: true,
  id: noticeKey,
  names: { requesting: 'isRequestingNotifications', hasFetched: 'hasFetchedNotifications' },
});

export function notificationReducer(state = initialState, unknown: UnknownAction): NotificationState {
  const action = unknown as NotificationAction;
  switch (action.type) {
    case ActionType.NotificationRequest:
      return list.asked(state);
    case ActionType.RefreshNotifications:
      return list.askedAnew(state);
    case ActionType.NotificationSuccess: {
      const { notifications, sent } = action.payload;
      return list.arrived(state, { rows: notifications, sent, pageSize });
    }
    case ActionType.NotificationFailure:
      return list.failed(state);
    case ActionType.NotificationAllReadRequest:
      return { ...state, allReadRequesting: true };
    case ActionType.NotificationAllReadSuccess:
      // Only those that are here: what comes later may be news.
      return list.changed({ ...state, allReadRequesting: false }, (notice) =>
        notice.read ? notice : { ...notice, read: true },
      );
    case ActionType.NotificationAllReadFailure:
      return { ...state, allReadRequesting: false };
    case ActionType.MarkNotificationAsReadRequested:
      return list.patched(state, noticeKey(action), { read: true });
    case ActionType.ResetNotifications: {
      const { emergencyNotifications, isRequestingEmergencyNotifications } = state;
      return { ...initialState, emergencyNotifications, isRequestingEmergencyNotifications };
    }
    case ActionType.EmergencyNotificationRequest:
      return { ...state, isRequestingEmergencyNotifications: true };
    case ActionType.EmergencyNotificationSuccess:
      // Asked before the member closed them, it would bring them back.
      if (!state.isRequestingEmergencyNotifications) return state;
      return {
        ...state,
        isRequestingEmergencyNotifications: false,
        emergencyNotifications: action.payload.notifications,
      };
    case ActionType.EmergencyNotificationFailure:
      return { ...state, isRequestingEmergencyNotifications: false };
    case ActionType.ReadEmergencyNotificationsRequest:
      return { ...state, isRequestingEmergencyNotifications: false, emergencyNotifications: [] };
    default:
      return state;
  }
}
