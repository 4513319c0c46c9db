/**
 * Indonesian wording for the important-notice prompt, whose button label reads "see all".
 */
export default {
  Message: 'Ada notifikasi penting',
  List: 'Lihat semua',
};
