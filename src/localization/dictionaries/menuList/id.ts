export default {
  RemoveFavorite: 'Hapus dari favorit',
  AddToFavorite: 'Tambah ke favorit',
  Memo: 'Catatan',
  ReportViolation: 'Laporkan',
  SaveImage: 'Simpan gambar',
  Cancel: 'Batal',
  Block: 'Blokir',
  Unblock: 'Buka blokir',
};
