/**
 * Indonesian texts for the low-points prompt, where point pass mode is worded as automatic top-up.
 * HelpText spells out both 30s, so changed amounts need an edit here.
 */
export default {
  Title: 'Poinmu hampir habis',
  PointPassMode: 'Mode isi otomatis',
  Help: 'Tentang mode isi otomatis',
  HelpText: 'Kalau poinmu tinggal 30 atau kurang, 30 poin dibeli otomatis dengan kartumu.',
  Point: 'pt',
  Detail: 'Lihat cara beli lainnya',
  CreditCardRegistrationAlert: {
    title: 'Daftarkan kartu dulu, ya',
    message: 'Mode isi otomatis butuh kartu kredit. Kamu bisa mendaftarkannya sekarang.',
    cancel: 'Batal',
    next: 'Daftarkan',
  },
};
