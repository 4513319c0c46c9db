/**
 * Labels a member's entry in a list in Indonesian. The multiplication sign is in likeWithRate
 * itself, so likeRate 3 gives "Like ×3". The youSent texts describe something already done, unlike
 * the labels that invite an action.
 */
export default {
  Height: '{{height}}cm',
  alertForDeletedUser: {
    Title: 'Anggota ini sudah keluar',
    Body: 'Profil anggota yang sudah keluar dari quorel tidak bisa dibuka.',
  },
  buttons: {
    like: 'Like',
    likeWithRate: 'Like ×{{likeRate}}',
    match: 'Match',
    sendMessage: 'Kirim pesan',
    lookAtMe: 'Lihat aku',
    youSentLookAtMe: '“Lihat aku” terkirim',
    youSentFreeLike: 'Sudah di-like',
    cancelFavorite: 'Hapus dari favorit',
    delete: 'Pesan sebelumnya',
  },
};
