/**
 * English headings for a summary of dates: those of today and tomorrow, then news such as offers,
 * answers, cancellations and members who left.
 */
export default {
  Title: 'Your dates',
  TodaysAppointmentTitle: 'Today',
  TomorrowsAppointmentTitle: 'Tomorrow',
  InformationTitle: 'What is new',
  AppointmentCancelPendingTitle: 'Someone wants to cancel',
  UserWithdrawnTitle: 'Someone you were to meet left',
  AppointmentPendingTitle: 'An offer awaits your answer',
  AppointmentSucceededTitle: 'A date was accepted',
  AppointmentFailedTitle: 'Your times didn’t suit',
  AppointmentCanceledTitle: 'A date was called off',
  AppointmentListButtonTitle: 'See all dates',
};
