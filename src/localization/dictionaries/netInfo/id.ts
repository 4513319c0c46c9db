/**
 * Indonesian message for a lost connection; the title states it, the description advises.
 */
export default {
  ErrorTitle: 'Kamu sedang offline',
  OfflineDescription: 'Periksa koneksi internetmu, lalu coba lagi.',
};
