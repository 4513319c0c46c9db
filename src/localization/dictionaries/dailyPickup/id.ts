/**
 * Words the daily picks in Indonesian. Position needs both numbers, so count 3 and max 10 give "3
 * dari 10", while Show takes a count of further members.
 */
export default {
  ButtonTitle: 'Pilihan\nhari ini',
  Skip: 'Lewati',
  Position: '{{count}} dari {{max}}',
  openNextPhaseAlert: {
    Title: 'Mau lihat lebih banyak?',
    Caption: 'Lihat anggota lain dengan {{point}} poin.',
    Show: 'Lihat {{count}} lagi',
  },
  footerMenuButton: {
    Title: 'Like\nhari ini',
    FreeLike: 'Satu per satu',
    AllLike: 'Sekaligus',
    limitAlert: {
      Title: 'Jatah hari ini sudah habis. Sampai besok!',
    },
  },
};
