/**
 * Indonesian texts of the note form; WordsRemaining counts characters ("karakter"), not words,
 * despite its key.
 */
export default {
  CategoryTitle: 'Kategori',
  SelectPlaceholder: 'Pilih',
  SelectMenuTitle: 'Pilih kategori',
  BodyTitle: 'Catatan',
  BodyPlaceholder: 'Maksimal {{count}} karakter',
  WordsRemaining: 'Sisa {{count}} karakter',
  Description: 'Catatan ini hanya bisa kamu baca sendiri.',
  Saved: 'Tersimpan',
  Deleted: 'Dihapus',
};
