/**
 * Indonesian texts for the buttons under a profile and the forms they lead to. Direct messages and
 * likes have separate wordings for men and women: a like with a message takes likes plus points
 * from a man but just points from a woman. The VIP price of 3 points is written out, while
 * {{DirectMessagePoint}} is filled in. SuperLikeSummaryDesctiption is the free variant of
 * Description; look it up with exactly that spelling.
 */
export default {
  buttons: {
    Message: 'Kirim pesan',
    Match: 'Match',
    DirectMessage: 'Pesan langsung',
    DirectMessageFullWidth: 'Kirim pesan langsung',
  },
  directMessageActionSheet: {
    Title: 'Kirim pesan tanpa menunggu like?',
    MessageForMan:
      'Butuh {{DirectMessagePoint}} poin, dan obrolan langsung terbuka. Anggota VIP hanya 3 poin.',
    MessageForManVip: 'Butuh {{DirectMessagePoint}} poin, dan obrolan langsung terbuka.',
    MessageForWoman: 'Butuh {{DirectMessagePoint}} poin, dan obrolan langsung terbuka.',
    SendDirectMessage: 'Buka obrolan',
    CheckVipPlan: 'Lihat paket VIP',
  },
  likeWithMessage: {
    Title: 'Like dengan pesan',
    DescriptionMan: 'Butuh {{likeCount}} like dan {{point}} poin',
    DescriptionWoman: 'Butuh {{point}} poin',
    Placeholder: 'Apa yang menarik perhatianmu?',
    WordsRemaining: 'Sisa {{count}}',
    Cancel: 'Batal',
    Send: 'Kirim',
    WarningMessage: 'Jangan tulis nomor telepon atau alamat.',
  },
  lookAtMeForm: {
    Title: 'Lihat aku',
    Description: 'Pesanmu tampil menonjol. Butuh {{point}} poin',
    SuperLikeSummaryDesctiption: 'Pesanmu tampil menonjol. Kali ini gratis.',
    Placeholder: 'Ceritakan sedikit tentangmu',
    WordsRemaining: 'Sisa {{count}}',
    Cancel: 'Batal',
    Send: 'Kirim',
    WarningMessage: 'Jangan tulis nomor telepon atau alamat.',
    SendingCompleted: 'Terkirim',
  },
};
