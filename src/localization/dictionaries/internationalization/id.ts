/**
 * Indonesian texts for the country choice, including the country names as Indonesian writes them.
 */
export default {
  Select: 'Pilih negara',
  AlertBody: 'Pilih dulu negara tempat tinggalmu.',
  ChangeProhibited: 'Negara tidak bisa diubah setelah pendaftaran dimulai.',
  Japan: 'Jepang',
  Indonesia: 'Indonesia',
};
