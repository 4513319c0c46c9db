import type { RootState } from '@/store/rootReducer';

import { ActionType } from './actions';

export const emailSelector = (state: RootState) => state.settingEmail.email ?? '';
export const editingEmailSelector = (state: RootState) => state.settingEmail.editingEmail;
export const fetchMessagesStateSelector = (state: RootState) => state.settingEmail.fetchMessagesState;
export const updateEmailStateSelector = (state: RootState) => state.settingEmail.updateEmailState;
/** An address is on its way: no other one until the service has answered. */
export const isSavingSelector = (state: RootState) =>
  updateEmailStateSelector(state) === ActionType.UpdateEmailRequested;
export const messageSelector = (state: RootState) => state.settingEmail.message;
