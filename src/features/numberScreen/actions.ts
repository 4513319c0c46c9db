export const PasscodeStatus = {
  Locked: 'locked',
  Unlocked: 'unlocked',
  Unset: 'unset',
  Checking: 'checking',
} as const;
export type PasscodeStatus = (typeof PasscodeStatus)[keyof typeof PasscodeStatus];

export const ActionType = { ChangeStatusRequested: 'ChangeStatusRequested' } as const;

export const changeStatusRequested = (status: PasscodeStatus) => ({
  type: ActionType.ChangeStatusRequested,
  status,
});
