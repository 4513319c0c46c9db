/**
 * Portuguese headings for a summary of dates: those of today and tomorrow, then news such as
 * offers, answers, cancellations and people who left.
 */
export default {
  Title: 'Seus encontros',
  TodaysAppointmentTitle: 'Hoje',
  TomorrowsAppointmentTitle: 'Amanhã',
  InformationTitle: 'Novidades',
  AppointmentCancelPendingTitle: 'Alguém pediu para cancelar',
  UserWithdrawnTitle: 'Alguém que você ia ver saiu',
  AppointmentPendingTitle: 'Uma oferta espera sua resposta',
  AppointmentSucceededTitle: 'Um encontro foi aceito',
  AppointmentFailedTitle: 'Seus horários não serviram',
  AppointmentCanceledTitle: 'Um encontro foi cancelado',
  AppointmentListButtonTitle: 'Ver todos os encontros',
};
