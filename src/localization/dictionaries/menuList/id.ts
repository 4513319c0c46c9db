/**
 * Indonesian labels for the actions on a member; the live pair switches notices about her or his
 * broadcasts on and off.
 */
export default {
  FollowLiveCast: 'Kabari saat dia live',
  UnfollowLiveCast: 'Matikan kabar live',
  RemoveFavorite: 'Hapus dari favorit',
  AddToFavorite: 'Tambah ke favorit',
  Memo: 'Catatan',
  ReportViolation: 'Laporkan',
  SaveImage: 'Simpan gambar',
  Cancel: 'Batal',
  Block: 'Blokir',
  Unblock: 'Buka blokir',
};
