/** The changes of a date by the numbers under which the service knows them. */
export const ScheduleStatus = {
  Offer: 0,
  Accept: 1,
  Cancel: 2,
  AcceptCancel: 3,
  Decline: 4,
  Delete: 5,
} as const;
export type ScheduleStatus = (typeof ScheduleStatus)[keyof typeof ScheduleStatus];

/** Which change has been made. */
export const CompletionStatus = {
  Offer: 'Offer',
  Accept: 'Accept',
  Decline: 'Decline',
  Delete: 'Delete',
  Edit: 'Edit',
  Cancel: 'Cancel',
  AcceptCancel: 'AcceptCancel',
} as const;
export type CompletionStatus = keyof typeof CompletionStatus;
