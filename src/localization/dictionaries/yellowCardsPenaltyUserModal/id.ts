/**
 * Indonesian warning about a reported member, under the same keys as English.
 */
export default {
  Title: 'Anggota ini pernah diperingatkan',
  Message: 'Anggota lain melaporkannya. Hati-hati, dan jangan pernah mengirim uang.',
  SeeMore: 'Apa artinya?',
  DontShowAgain: 'Jangan tampilkan lagi',
};
