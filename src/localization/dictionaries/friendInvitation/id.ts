/**
 * Indonesian text asking about an invitation. The note that the code works only now must stay true
 * if the flow changes.
 */
export default {
  MainText: 'Apakah kamu diundang teman?',
  AcceptTheInvitation: 'Ya, aku punya kode',
  NotInvited: 'Tidak, aku tidak diundang',
  InvitationNote: 'Kode undangan hanya bisa dimasukkan sekarang.',
  InputTitle: 'Masukkan kode undangan',
  InputPlaceholder: 'Kode undangan',
  FormNote: 'Kode ada di pesan dari temanmu.',
  Skip: 'Lewati',
  Send: 'Kirim',
};
