/**
 * Indonesian title, caption and button label that invite someone without an account to register
 * before continuing.
 */
export default {
  Title: 'Daftar untuk melanjutkan',
  Caption: 'Cuma butuh satu menit. Lihat profil, kirim Like, dan mulai mengobrol!',
  Button: 'Daftar',
};
