export const ActionType = { FetchManagePointRequest: 'FetchManagePointRequest' } as const;

export const fetchManagePointsRequested = () => ({ type: ActionType.FetchManagePointRequest });
