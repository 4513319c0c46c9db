/**
 * Indonesian tag text; the line break in openWithTap sets the price on its own line.
 */
export default {
  leaveGroup: 'Hapus tag ini',
  participated: 'Tag ditambahkan',
  withdrawn: 'Tag dihapus',
  joinGenre: 'Tambahkan tag ini',
  joinedGenre: 'Menambahkan',
  openWithTap: 'Ketuk untuk membuka\n({{needPoints}}pt)',
};
