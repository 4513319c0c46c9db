/**
 * Indonesian text for sending the first likes. The isForFree text ends the title and brings its
 * own leading space, so trimming it would run the words together.
 */
export default {
  alreadyLikedUser: 'Kamu sudah mengirim Like ke anggota ini.',
  letsSendLikeToUser: 'Kirim Like ke anggota yang menarik hatimu',
  title: 'Kirim Like pertamamu{{isForFree}}',
  isForFree: ' gratis',
  subtitle: 'Pilihan untukmu',
  allLike: 'Like semua',
  updateDisplyUsers: 'Lihat yang lain',
  startQuorel: 'Mulai',
  shouldLikeUserForMale: 'Kirim Like ke minimal {{count}} anggota untuk mulai.',
  shouldLikeUserForFemale: 'Kirim Like ke minimal {{count}} anggota untuk mulai.',
};
