export const ActionType = { FetchBodyShapeMasterRequest: 'FetchBodyShapeMasterRequest' } as const;

export const fetchBodyShapeMasterRequest = () => ({ type: ActionType.FetchBodyShapeMasterRequest });
