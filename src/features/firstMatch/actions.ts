import type { ActionsOf } from '@/workflow/actionsOf';

export const ActionType = {
  SetIsMatched: 'SetIsMatched',
  SetDontDisplayNextTime: 'SetDontDisplayNextTime',
} as const;

export const setIsMatched = (isMatched: boolean) => ({ type: ActionType.SetIsMatched, isMatched });
export const setDontDisplayNextTime = (dontDisplayNextTime: boolean) => ({
  type: ActionType.SetDontDisplayNextTime,
  dontDisplayNextTime,
});

export type FirstMatchAction = ActionsOf<typeof import('./actions')>;
