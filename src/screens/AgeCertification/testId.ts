export const TestId = {
  Close: 'AgeCertClose',
  Wrapper: 'AgeCertWrapper',
  NotificationWrapper: 'AgeCertNotificationWrapper',
} as const;
export const ConfirmTestId = { Wrapper: 'AgeCertConfirmWrapper' } as const;
