export default {
  HeaderTitle: 'Alamat Email',
  Save: 'Simpan',
  Title: 'Email untuk menerima notifikasi',
  EmailPlaceholder: 'Masukkan alamat email',
};
