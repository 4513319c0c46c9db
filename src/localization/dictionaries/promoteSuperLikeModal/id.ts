/**
 * Indonesian texts for a free message that goes to everyone shown.
 */
export default {
  Title: 'Mereka menunggu pesanmu',
  Button: 'Kirim pesan gratis ke semua',
};
