import type { Gender } from '@/api/gender';
import type { UsersData } from '@/features/searchResult/records';
import type { ActionsOf } from '@/workflow/actionsOf';

import type { CountryRecord } from './countries';

export const ActionType = {
  SaveCountryRequested: 'SaveCountryRequested',
  ExampleUserListRequest: 'ExampleUserListRequest',
  ExampleUserListSuccess: 'ExampleUserListSuccess',
  ExampleUserListFailure: 'ExampleUserListFailure',
  VisibleExampleUserListModal: 'VisibleExampleUserListModal',
} as const;

export const saveCountryRequested = (status: CountryRecord) => ({
  type: ActionType.SaveCountryRequested,
  status,
});
export const exampleUserListRequest = (gender: Gender) => ({
  type: ActionType.ExampleUserListRequest,
  gender,
});
export const exampleUserListSuccess = (data: UsersData) => ({
  type: ActionType.ExampleUserListSuccess,
  data,
});
export const exampleUserListFailure = (error: unknown) => ({
  type: ActionType.ExampleUserListFailure,
  error,
});
/** Opens the invitation to register over the example members, or closes it. */
export const visibleExampleUserListModal = (value: boolean) => ({
  type: ActionType.VisibleExampleUserListModal,
  value,
});

export type WelcomeAction = ActionsOf<typeof import('./actions')>;
