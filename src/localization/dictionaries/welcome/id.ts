/**
 * Indonesian texts for the welcome screen and its carousel, under the same keys as the English
 * ones. The two parts of a heading make one phrase, such as "Dengan mudah" and "bertemu
 * seseorang", and the second part begins in lower case for that reason. The \n marks are placed
 * for the length of the Indonesian words: the monitoring text breaks after its first word, where
 * English has no break. Keep the order of the entries in YouCanMeetIdealExample, since it carries
 * over to a list made from its values.
 */
export default {
  StartQuorelLabel: 'Mulai dalam 3 langkah mudah',
  StartQuorel: 'Mari Mulai Quorel',
  RegistrationSection: 'Daftar baru',
  LoginSection: 'Masuk',
  TermsOfUse: 'Ketentuan penggunaan',
  PrivacyPolicy: 'Kebijakan privasi',
  Login: 'Sudah punya akun',
  Male: 'Pria',
  Female: 'Wanita',
  carousel: {
    first: {
      UseQuorelAndGetExtraMeets: 'Gunakan Quorel dan Dapatkan Meets Tambahan',
    },
    second: {
      SafeAndSecure: 'Aman dan nyaman',
      Meets: 'untuk bertemu',
      '24HourMonitoring': 'Pemantauan\n24 jam',
      ReportedToThePolice: 'Terdaftar\ndi kepolisian',
      HighestLevelOfSecurity: 'Keamanan\ntingkat tertinggi',
    },
    third: {
      Soon: 'Segera',
      YouCanMeet: 'bertemu seseorang',
      YouCanMeetSoonDescription: 'Dalam 24 jam setelah mendaftar,\n97% pengguna sudah match!',
    },
    fourth: {
      Easily: 'Dengan mudah',
      YouCanMeet: 'bertemu seseorang',
      YouCanMeetEasilyDescription: 'Cukup pilih tempat dan tanggal,\nrata-rata 3 orang\nakan menghubungimu!',
    },
    fifth: {
      Ideal: 'Sesuai seleramu',
      YouCanMeet: 'bertemu seseorang',
      YouCanMeetIdealDescription: 'Temukan yang cocok untukmu\ndengan beragam filter',
      YouCanMeetIdealExample: {
        HeightAndShape: 'Tinggi dan bentuk badan',
        PopularMembers: 'Anggota populer',
        NewUsers: 'Pengguna baru',
        OnlineNow: 'Sedang online',
        PlacesYouWantToGoOnADate: 'Tempat kencan impian',
        DreamsForTheFuture: 'Impian masa depan, dll...',
      },
    },
  },
};
