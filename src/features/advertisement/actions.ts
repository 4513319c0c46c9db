/*
 * The request for one kind of advertisement, its answer and its failure; the kind goes along so
 * that the reducer knows which one is no longer awaited.
 */
import type { ActionsOf } from '@/workflow/actionsOf';

import type { AdsDictionary, AdvType } from './records';

export const ActionType = {
  FetchAdvertisement: 'FetchAdvertisement',
  SuccessFetchAdvertisement: 'SuccessAdvertisement',
  FailedFetchAdvertisement: 'FailedFetchAdvertisement',
} as const;

export const fetchAdvertisement = (advType: AdvType) => ({ type: ActionType.FetchAdvertisement, advType });
export const successFetchAdvertisement = (advType: AdvType, advertisements: AdsDictionary) => ({
  type: ActionType.SuccessFetchAdvertisement,
  advType,
  advertisements,
});
/**
 * Without a kind, the reducer strikes nothing off `coming` and leaves the lists as they are.
 */
export const failedFetchAdvertisement = (advType?: AdvType) => ({
  type: ActionType.FailedFetchAdvertisement,
  advType,
});

export type AdvertisementAction = ActionsOf<typeof import('./actions')>;
