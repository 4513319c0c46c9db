export const ActionType = {
  SaveVersionInfoRequest: 'SaveVersionInfoRequest',
  SaveVersionInfoFailure: 'SaveVersionInfoFailure',
  SaveVersionInfoSuccess: 'SaveVersionInfoSuccess',
} as const;

export const saveVersionInfoRequested = () => ({ type: ActionType.SaveVersionInfoRequest });
export const saveVersionInfoFailed = () => ({ type: ActionType.SaveVersionInfoFailure });
export const saveVersionInfoSucceeded = () => ({ type: ActionType.SaveVersionInfoSuccess });
