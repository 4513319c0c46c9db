export const ActionType = {
  AxiosAuthorizationError: 'AxiosAuthorizationError',
  TurnOnAlerts: 'TurnOnAlerts',
  TurnOffAlerts: 'TurnOffAlerts',
} as const;

/** The service no longer accepts the login. */
export const axiosAuthorizationError = (status: number, errorCode?: number) => ({
  type: ActionType.AxiosAuthorizationError,
  status,
  errorCode,
});
export const turnOnHttpAlerts = () => ({ type: ActionType.TurnOnAlerts });
export const turnOffHttpAlerts = () => ({ type: ActionType.TurnOffAlerts });
