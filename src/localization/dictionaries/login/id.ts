/**
 * Indonesian texts for the login form. The 8-character minimum in the prompt is wording, not a
 * check.
 */
export default {
  titles: {
    EnterYourInformation: 'Masukkan informasi loginmu.',
  },
  enterEmailOrPhone: 'Masukkan nomor telepon atau email',
  enterPassword: 'Kata sandi (minimal 8 karakter)',
  cta: 'Masuk',
  forgotPassword: 'Lupa kata sandi?',
  registerLabel: 'Belum punya akun?',
  registerCtaLabel: 'Daftar di sini',
};
