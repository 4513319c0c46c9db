/**
 * Indonesian labels for the chat filters and the alerts about membership. The two Gold alerts
 * share a title but not a message: the one for free users names the paid membership as the first
 * step, the one for paid users describes the finer filtering. The button texts are kept outside
 * the three alerts.
 */
export default {
  MeetToday: 'Bisa hari ini',
  Online: 'Online',
  Age: 'Usia',
  LivesIn: 'Tempat tinggal',
  AnnualIncome: 'Penghasilan per tahun',
  Height: 'Tinggi badan',
  BodyShape: 'Bentuk badan',
  Occupation: 'Pekerjaan',
  LastLogin: 'Login terakhir',
  RequestsUntilYouMeet: 'Harapan sebelum bertemu',
  DrinkingHabit: 'Alkohol',
  SmokingHabit: 'Rokok',
  Children: 'Anak',
  modal: {
    Title: 'Filter obrolan',
  },
  alert: {
    quorelPlusOnly: {
      Title: 'Khusus anggota quorel plus',
      Message: 'Dengan quorel plus, kamu bisa memfilter match dan obrolan lebih rinci.',
    },
    goldOnlyForFreeUser: {
      Title: 'Khusus anggota Gold',
      Message: 'Untuk menjadi anggota Gold, kamu perlu menjadi anggota berbayar dulu.',
    },
    goldOnlyForPaidUser: {
      Title: 'Khusus anggota Gold',
      Message: 'Dengan Gold, kamu bisa memfilter match dan obrolan lebih rinci.',
    },
    Close: 'Tutup',
    SeeDetail: 'Lihat detail',
  },
};
