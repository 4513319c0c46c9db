/**
 * Indonesian texts for the member results, covering list names, the Gold-only notice and load
 * failures. MessageForNewUsers and MessageForNewestLogin name the ordering the user wanted, while
 * Message explains how to become Gold. More joins the failure and the retry prompt, so it needs no
 * separate button text.
 */
export default {
  ScreenHeaderName: 'quore',
  SearchResultWomanRecommended: 'Untukmu',
  SearchResultWomanNewUsers: 'Terbaru',
  SearchResultWomanNewestLogin: 'Baru aktif',
  SearchResultManGoldVip: 'GOLD & VIP',
  badges: {
    goldMemberBadge: 'Khusus Gold',
  },
  alertGoldMemberOnly: {
    Title: 'Fitur ini khusus anggota Gold.',
    Message: 'Untuk menjadi anggota Gold, kamu perlu menjadi anggota berbayar.',
    MessageForNewUsers: 'Kamu perlu menjadi anggota Gold untuk melihat urutan anggota terbaru.',
    MessageForNewestLogin: 'Kamu perlu menjadi anggota Gold untuk melihat urutan login terakhir.',
    Close: 'Tutup',
    ShowDetail: 'Lihat detail',
  },
  DisplaySwitching: 'Ubah tampilan',
  SearchByMovie: 'Cari lewat video',
  SearchByList: 'Cari lewat daftar',
  failed: {
    Title: 'Daftar anggota gagal dimuat',
    Caption: 'Tunggu sebentar, lalu coba lagi.',
    Button: 'Coba lagi',
    More: 'Anggota lainnya gagal dimuat. Coba lagi',
  },
};
