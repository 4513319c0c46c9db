export default {
  Height: '{{height}}cm',
  alertForDeletedUser: {
    Title: 'Anggota ini sudah keluar',
    Body: 'Profil anggota yang sudah keluar dari quorel tidak bisa dibuka.',
  },
};
