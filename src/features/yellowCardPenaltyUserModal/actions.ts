/**
 * Declares the action that stores the state of the don't-show-again box.
 */
export const ActionType = { SetCheckDontShowAgain: 'SetCheckDontShowAgain' } as const;

export const setCheckDontShowAgain = (isCheckDontShowAgain: boolean) => ({
  type: ActionType.SetCheckDontShowAgain,
  isCheckDontShowAgain,
});
