export const ActionType = {
  UnlimitedFreeLikeRequest: 'UnlimitedFreeLikeRequest',
  UnlimitedFreeLikeRequestFailure: 'UnlimitedFreeLikeRequestFailure',
  UnlimitedFreeLikeRequestSuccess: 'UnlimitedFreeLikeRequestSuccess',
} as const;

/** Asks whether likes cost nothing for a while, and for how long. */
export const unlimitedFreeLikeRequest = () => ({ type: ActionType.UnlimitedFreeLikeRequest });
export const unlimitedFreeLikeRequestFailed = () => ({ type: ActionType.UnlimitedFreeLikeRequestFailure });
export const unlimitedFreeLikeRequestSucceeded = (status: boolean, remainingSec: number) => ({
  type: ActionType.UnlimitedFreeLikeRequestSuccess,
  status,
  remainingSec,
});

export type UnlimitedFreeLikeAction = ReturnType<
  | typeof unlimitedFreeLikeRequest
  | typeof unlimitedFreeLikeRequestFailed
  | typeof unlimitedFreeLikeRequestSucceeded
>;
