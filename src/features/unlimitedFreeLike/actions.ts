import type { ActionsOf } from '@/workflow/actionsOf';

export const ActionType = {
  UnlimitedFreeLikeRequest: 'UnlimitedFreeLikeRequest',
  UnlimitedFreeLikeRequestFailure: 'UnlimitedFreeLikeRequestFailure',
  UnlimitedFreeLikeRequestSuccess: 'UnlimitedFreeLikeRequestSuccess',
  UpdateRemainingSec: 'UpdateRemainingSec',
} as const;

/** Asks whether likes cost nothing for a while, and for how long. */
export const unlimitedFreeLikeRequest = () => ({ type: ActionType.UnlimitedFreeLikeRequest });
export const unlimitedFreeLikeRequestFailed = () => ({ type: ActionType.UnlimitedFreeLikeRequestFailure });
export const unlimitedFreeLikeRequestSucceeded = (status: boolean, remainingSec: number) => ({
  type: ActionType.UnlimitedFreeLikeRequestSuccess,
  status,
  remainingSec,
});
/** Time has passed. */
export const updateRemainingSec = () => ({ type: ActionType.UpdateRemainingSec });

export type UnlimitedFreeLikeAction = ActionsOf<typeof import('./actions')>;
