import type { CountryRecord } from './countries';

export const ActionType = { SaveCountryRequested: 'SaveCountryRequested' } as const;

export const saveCountryRequested = (status: CountryRecord) => ({
  type: ActionType.SaveCountryRequested,
  status,
});

export type WelcomeAction = ReturnType<typeof saveCountryRequested>;
