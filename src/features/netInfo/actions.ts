export const ActionType = { Online: 'Online', Offline: 'Offline' } as const;

export const networkOnline = () => ({ type: ActionType.Online });
export const networkOffline = () => ({ type: ActionType.Offline });
