export default {
  alreadyLikedUser: 'Kamu sudah mengirim Like ke anggota ini.',
};
