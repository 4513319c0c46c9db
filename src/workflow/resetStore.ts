export const ActionType = { ResetStore: 'ResetStore' } as const;

/** Signs the member out by forgetting everything that belonged to them. */
export const resetStore = () => ({ type: ActionType.ResetStore });
