/**
 * Indonesian texts for the chat screen, its tabs, the bulk message and the help on calls.
 * "Suaranya" fits either sex, so both help branches share their titles and first description; they
 * differ in Description2, where men read about coins being used after connecting and women read
 * that calls are free.
 */
export default {
  Search: 'Cari pesan',
  SentPhoto: 'Kamu mengirim foto',
  NoResponse: 'Tidak dijawab',
  SearchResultCount: '{{count}} pesan ditemukan',
  tab: {
    Matching: 'Match',
    Interacting: 'Obrolan',
    Unread: 'Baru',
    NoReply: 'Balas',
  },
  bulkSendMessage: {
    InBulk: 'Kirim ke semua',
    ScreenHeaderName: 'Pesan ke banyak orang',
    Caption: 'Kirim pesan yang sama ke semua match\nyang belum pernah kamu ajak bicara',
    Placeholder: 'Tulis pesan',
    SendButtonTitle: 'Kirim',
    SendSucceeded: 'Terkirim',
  },
  callableUserHelp: {
    male: {
      Title1: 'Dengar suaranya',
      Title2: 'Ngobrol dulu, yuk',
      Description1: 'Ini match kamu yang sedang menerima panggilan.',
      Description2:
        'Ketuk foto untuk melihat berapa lama koinmu cukup, lalu panggil. Koin baru terpakai setelah tersambung.',
    },
    female: {
      Title1: 'Dengar suaranya',
      Title2: 'Ngobrol dulu, yuk',
      Description1: 'Ini match kamu yang sedang menerima panggilan.',
      Description2: 'Ketuk foto untuk memanggil. Gratis untuk wanita, dan nomor ponselmu tidak terlihat.',
    },
  },
};
