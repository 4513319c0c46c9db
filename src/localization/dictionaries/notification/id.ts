export default {
  ScreenHeaderName: 'Pemberitahuan',
  allReadButton: 'Baca semua',
  Important: 'Penting',
  System: 'Sistem',
  Unread: 'belum dibaca',
};
