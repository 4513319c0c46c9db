/**
 * Indonesian texts for the notice list; allReadButton marks a whole-list action.
 */
export default {
  ScreenHeaderName: 'Notifikasi',
  allReadButton: 'Baca semua',
  Important: 'Penting',
  System: 'Sistem',
  Unread: 'belum dibaca',
};
