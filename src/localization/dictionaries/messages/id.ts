export default {
  Search: 'Cari pesan',
  SentPhoto: 'Kamu mengirim foto',
  NoResponse: 'Tidak dijawab',
  SearchResultCount: '{{count}} pesan ditemukan',
  tab: {
    Matching: 'Match',
    Interacting: 'Obrolan',
    Unread: 'Baru masuk',
    NoReply: 'Perlu dibalas',
  },
  bulkSendMessage: {
    InBulk: 'Ke banyak',
    ScreenHeaderName: 'Pesan ke banyak orang',
    Caption: 'Kirim pesan yang sama ke semua match\nyang belum pernah kamu ajak bicara',
    Placeholder: 'Tulis pesan',
    SendButtonTitle: 'Kirim',
    SendSucceeded: 'Terkirim',
  },
};
