/**
 * Indonesian texts for the email setting, under the same keys as English.
 */
export default {
  HeaderTitle: 'Alamat email',
  Save: 'Simpan',
  Title: 'Email untuk menerima notifikasi',
  EmailPlaceholder: 'Masukkan alamat email',
};
