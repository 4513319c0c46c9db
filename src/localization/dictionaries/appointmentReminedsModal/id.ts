/**
 * Indonesian headings for a summary of dates: those of today and tomorrow, then news such as
 * offers, answers, cancellations and members who left.
 */
export default {
  Title: 'Kencan kamu',
  TodaysAppointmentTitle: 'Hari ini',
  TomorrowsAppointmentTitle: 'Besok',
  InformationTitle: 'Kabar terbaru',
  AppointmentCancelPendingTitle: 'Ada yang minta batal',
  UserWithdrawnTitle: 'Pasangan kencanmu sudah keluar',
  AppointmentPendingTitle: 'Ada tawaran menunggu jawabanmu',
  AppointmentSucceededTitle: 'Kencanmu diterima',
  AppointmentFailedTitle: 'Waktunya tidak cocok',
  AppointmentCanceledTitle: 'Ada kencan yang dibatalkan',
  AppointmentListButtonTitle: 'Lihat semua kencan',
};
