import type { ActionsOf } from '@/workflow/actionsOf';

import type { DateAreaListItem } from './records';

export const ActionType = {
  FetchDateAreaRequested: 'FetchDateAreaRequested',
  FetchDateAreaSuccess: 'FetchDateAreaSuccess',
  FetchDateAreaFailed: 'FetchDateAreaFailed',
} as const;

export const fetchDateAreaRequested = () => ({ type: ActionType.FetchDateAreaRequested });
export const fetchDateAreaSuccess = (listItems: DateAreaListItem[]) => ({
  type: ActionType.FetchDateAreaSuccess,
  listItems,
});
export const fetchDateAreaFailed = () => ({ type: ActionType.FetchDateAreaFailed });

export type DateAreaAction = ActionsOf<typeof import('./actions')>;
