export const ActionType = { SetIsMigrated: 'SetIsMigrated' } as const;

export const setIsMigrated = (isMigrated: boolean) => ({
  type: ActionType.SetIsMigrated,
  payload: { isMigrated },
});
