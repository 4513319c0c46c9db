/**
 * Indonesian texts for adjusting a photo, with separate messages for an unreadable file and one
 * above 20 MB.
 */
export default {
  Title: 'Geser dan sesuaikan',
  ZoomIn: 'Perbesar',
  ZoomOut: 'Perkecil',
  Rotate: 'Putar',
  NoPictureMessage: 'File ini tidak bisa dibaca sebagai foto. Pilih foto lain, ya.',
  TooLargeMessage: 'Foto ini terlalu besar. Pilih foto berukuran maksimal 20 MB.',
};
