/**
 * Indonesian close buttons, with separate wording for a comeback.
 */
export default {
  ComebackCloseButton: 'Cari seseorang',
  CloseButton: 'Mulai kirim like',
};
