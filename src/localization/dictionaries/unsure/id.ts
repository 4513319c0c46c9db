/**
 * Indonesian warning for an action with an unknown outcome. The phrases under where fit after the
 * verb in Message: "Periksa poinmu sebelum mencoba lagi."
 */
export default {
  Message: 'Kami belum tahu apakah ini berhasil. Periksa {{where}} sebelum mencoba lagi.',
  where: {
    LiveList: 'daftar siaran langsung',
    Comments: 'komentarnya',
    Cash: 'uang tunaimu',
    BankAccount: 'rekening bankmu',
    Profile: 'profilnya',
    Chat: 'obrolannya',
    Board: 'halaman Ketemuan',
    Points: 'poinmu',
    PointsAndLikes: 'poin dan like-mu',
    Tags: 'tag-mu',
  },
};
