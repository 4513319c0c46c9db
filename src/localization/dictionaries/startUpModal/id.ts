/**
 * Indonesian texts for the start of the app, with the same keys and places as the English ones.
 * The notice for two changed documents needs {{date1}} for the privacy policy and {{date2}} for
 * the terms, while the notices for one document need {{date}}. Agreement begins with a colon
 * because it is worded to follow a document's label: "Kebijakan privasi: setuju".
 */
export default {
  LoginBonus: 'Bonus masuk',
  Present: 'Hadiah untukmu',
  forcedUpdate: {
    Title: 'Saatnya memperbarui',
    Body: 'Versi baru sudah tersedia. Perbarui untuk terus menggunakan quorel.',
    Button: 'Perbarui',
  },
  agreements: {
    privacyPolicyAndTermsOfService: {
      Title: 'Kebijakan privasi dan ketentuan kami berubah',
      Body: 'Kami memperbarui kebijakan privasi pada {{date1}} dan ketentuan penggunaan pada {{date2}}. Baca dan setujui untuk melanjutkan.',
    },
    privacyPolicy: {
      Title: 'Kebijakan privasi kami berubah',
      Body: 'Kami memperbarui kebijakan privasi pada {{date}}. Baca dan setujui untuk melanjutkan.',
    },
    termsOfService: {
      Title: 'Ketentuan penggunaan kami berubah',
      Body: 'Kami memperbarui ketentuan penggunaan pada {{date}}. Baca dan setujui untuk melanjutkan.',
    },
    PrivacyPolicy: 'Kebijakan privasi',
    TermsOfService: 'Ketentuan penggunaan',
    Agreement: ': setuju',
    Button: 'Lanjutkan',
  },
};
