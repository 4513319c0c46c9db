export default {
  HeaderTitle: 'Alamat Email',
  Save: 'Simpan',
  Title: 'Email untuk menerima pemberitahuan',
  EmailPlaceholder: 'Masukkan alamat email',
};
