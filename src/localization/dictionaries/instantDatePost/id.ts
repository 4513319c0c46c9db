/**
 * Indonesian labels for posting an invitation to meet right away, with the same flat keys as the
 * other languages.
 */
export default {
  ScreenHeaderName: 'Ingin bertemu sekarang',
  Area: 'Tempat bertemu',
  Overview: 'Kencan seperti apa?',
  Budget: 'Anggaran kencan',
  HideMatch: 'Sembunyikan dari yang sudah match denganmu',
  PostCompletedTitle: 'Ajakan berhasil dibuat',
  PostCompletedDetail: 'Kalau ada pesan balasan untuk ajakanmu, pesannya akan muncul di daftar pesan',
};
