export const ActionType = { SetIsNeedCheckLackOfPoints: 'SetIsNeedCheckLackOfPoints' } as const;

/** After points were spent: the next list of members that a man sees looks at his balance. */
export const setIsNeedCheckLackOfPoints = (modalType: string, isNeedCheckLackOfPoints = true) => ({
  type: ActionType.SetIsNeedCheckLackOfPoints,
  modalType,
  isNeedCheckLackOfPoints,
});

export type BillingAction = ReturnType<typeof setIsNeedCheckLackOfPoints>;
