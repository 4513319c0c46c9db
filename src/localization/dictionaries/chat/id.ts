/**
 * Supplies the Indonesian wording for a chat, from the message field to the warnings about hurtful
 * words and money. The two word warnings are phrased as questions about going ahead, unlike
 * isIncomingBlocked and isDeletedUser, which state a fact and have no further text. The time in
 * MatchDate goes in after a colon, so it must arrive as finished text: "3 hari" gives "Sejak
 * kalian cocok: 3 hari". The messagePrefix strings keep a space at the end to separate them from
 * whatever is joined on. The quotation marks around genreName belong to the string, so the value
 * should come without its own.
 */
export default {
  TypeYourMessage: 'Tulis pesan',
  Copy: 'Salin',
  DeleteImage: 'Hapus foto',
  DeletedImageMessage: '{{name}} menghapus foto',
  OfficialUser: 'Akun resmi',
  ReportViolation: 'Laporkan',
  Read: 'Dibaca',
  Sending: 'Mengirim',
  Send: 'Kirim',
  Attach: 'Lampirkan',
  Album: 'Galeri',
  Camera: 'Kamera',
  Template: 'Templat',
  Calendar: 'Atur kencan',
  Gift: 'Hadiah',
  Hidden: 'Pesan untuk anggota berbayar',
  SeeReadMark: 'Lihat apakah sudah dibaca',
  NewMessages: 'Pesan baru',
  scheduleBanner: {
    Title: 'Siap bertemu?',
    DetailButtonLabel: 'Atur kencan',
  },
  alert: {
    buttonLabel: {
      Retry: 'Coba lagi',
      Close: 'Tutup',
      Cancel: 'Batal',
      Send: 'Kirim',
    },
    networkError: {
      Title: 'Pesan tidak bisa dimuat',
    },
    notSent: {
      Title: 'Tidak terkirim',
      DroppedPhoto: 'Foto yang kamu pilih sebelumnya belum terkirim.',
    },
    lackCoin: {
      Title: 'Koin tidak cukup',
      Message: 'Kamu bisa langsung menambah koin.',
      SeeMore: 'Beli koin',
    },
    warningWords: {
      Title: 'Tetap kirim?',
      Message: 'Ada kata yang mungkin menyakiti perasaannya.',
    },
    remittanceWords: {
      Title: 'Ini soal uang?',
      Message: 'Jangan pernah mengirim uang ke orang yang kamu kenal di sini. Tetap kirim pesan ini?',
    },
    isIncomingBlocked: {
      Title: 'Kamu tidak bisa mengirim pesan ke anggota ini',
    },
    isDeletedUser: {
      Title: 'Anggota ini sudah keluar',
    },
    deleteImage: {
      Title: 'Hapus foto ini?',
      Message: 'Foto ini akan hilang untuk kalian berdua.',
      Cancel: 'Batal',
      Delete: 'Hapus',
    },
    recommendGold: {
      Title: 'Khusus anggota Gold',
      Message: 'Anggota Gold bisa melihat apakah pesannya sudah dibaca.',
      SeeMore: 'Lihat detail',
    },
  },
  empty: {
    WarningTitle: 'Tetap aman',
    WarningBody:
      'Jangan pernah mengirim uang, dan jangan bagikan kontak atau alamat sebelum saling percaya. Laporkan jika ada yang terasa janggal.',
    Match: 'Kamu cocok dengan {{name}}',
    MatchDate: 'Sejak kalian cocok: {{time}}',
    MessagePromoteWord: 'Yuk, sapa duluan!',
  },
  messagePrefix: {
    Genre: 'Aku menemukanmu di "{{genreName}}". ',
    MeetUp: 'Aku lihat ajakanmu. ',
  },
  sendMessageConfirmModal: {
    Title: 'Kirim pesan ini?',
    Description: 'Memakai {{point}} poin',
    Later: 'Nanti',
    Use: 'Kirim',
    DoNotDisplay: 'Jangan tanya lagi',
  },
};
