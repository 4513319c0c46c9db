export default {
  Message: 'Ada pemberitahuan penting',
  List: 'Lihat semua',
};
