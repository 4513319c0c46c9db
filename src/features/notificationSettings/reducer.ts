import type { UnknownAction } from 'redux';

import { ActionType, type NotificationSettingsAction } from './actions';
import { fieldOf } from './fieldOf';
import type { NotificationSettingsEnum, Notify } from './records';

/** What the member wants to be told of. */
export interface NotificationSettingsState {
  requesting: boolean;
  failed: boolean;
  succeeded: boolean;
  /** As the switches show it: a change counts from the press on. */
  notify?: Notify;
  /** As the service last confirmed it: there a switch goes back when its change came to nothing. */
  confirmed?: Notify;
  /** Whose changes are on their way, once for each. */
  changing: readonly NotificationSettingsEnum[];
}

const initialState: NotificationSettingsState = {
  requesting: false,
  failed: false,
  succeeded: false,
  changing: [],
};

/** The newest change of a setting decides what its switch shows. */
function settled(
  state: NotificationSettingsState,
  id: NotificationSettingsEnum,
  confirmed: Notify | undefined,
): NotificationSettingsState {
  const changing = state.changing.filter((_, index) => index !== state.changing.indexOf(id));
  const isLast = !changing.includes(id);
  const field = fieldOf(id);
  const notify =
    isLast && state.notify && confirmed ? { ...state.notify, [field]: confirmed[field] } : state.notify;
  return { ...state, requesting: changing.length > 0, changing, confirmed, notify };
}

export function notificationSettingsReducer(
  state = initialState,
  unknown: UnknownAction,
): NotificationSettingsState {
  const action = unknown as NotificationSettingsAction;
  switch (action.type) {
    case ActionType.FetchNotificationSettingsRequest:
      return { ...state, requesting: true, succeeded: false };
    case ActionType.FetchNotificationSettingsFailure:
      return { ...state, requesting: false, failed: true, succeeded: false };
    case ActionType.FetchNotificationSettingsSuccess: {
      const { notify: confirmed } = action.payload;
      const wanted = state.changing.map((id) => [fieldOf(id), state.notify?.[fieldOf(id)]]);
      const notify = { ...confirmed, ...Object.fromEntries(wanted) };
      return { ...state, requesting: false, failed: false, succeeded: true, confirmed, notify };
    }
    case ActionType.PostNotificationSettingsRequest: {
      const notify = state.notify && { ...state.notify, [fieldOf(action.id)]: action.option };
      const changing = [...state.changing, action.id];
      return { ...state, requesting: true, succeeded: false, notify, changing };
    }
    case ActionType.PostNotificationSettingsSuccess: {
      const confirmed = state.confirmed && { ...state.confirmed, [fieldOf(action.id)]: action.option };
      return { ...settled(state, action.id, confirmed), failed: false, succeeded: true };
    }
    case ActionType.PostNotificationSettingsFailure:
      return { ...settled(state, action.id, state.confirmed), failed: true, succeeded: false };
    default:
      return state;
  }
}
