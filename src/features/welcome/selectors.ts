import { UsersDataInitialState } from '@/features/searchResult/records';
import type { RootState } from '@/store/rootReducer';

export const countrySelector = (state: RootState) => state.welcome.status;
export const exampleUsersSelector = (state: RootState) => state.welcome.example ?? UsersDataInitialState;
export const visibleDummyUserListModalSelector = (state: RootState) =>
  state.welcome.visibleDummyUserListModal;
