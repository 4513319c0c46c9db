import type { RootState } from '@/store/rootReducer';

export const emailSelector = (state: RootState) => state.settingEmail.email ?? '';
export const editingEmailSelector = (state: RootState) => state.settingEmail.editingEmail;
export const fetchMessagesStateSelector = (state: RootState) => state.settingEmail.fetchMessagesState;
export const updateEmailStateSelector = (state: RootState) => state.settingEmail.updateEmailState;
export const messageSelector = (state: RootState) => state.settingEmail.message;
