/**
 * Indonesian text for introducing friends by code. CopiedInviteCode confirms the copy that
 * CopyInviteCode asks for, so keep the two in step.
 */
export default {
  ForMaleIntroductions: 'Ajak teman pria',
  ForFemaleIntroductions: 'Ajak teman wanita',
  LinkToQuestion: 'Cara kerjanya',
  CopyInviteCode: 'Ketuk untuk menyalin kode undangan',
  CopiedInviteCode: 'Disalin',
  Share: 'Bagikan',
  ReceiveGift: 'Terima hadiah',
  receiveGiftAlert: {
    Title: 'Belum bisa',
    Message: 'Hadiah untuk anggota yang usia dan foto utamanya sudah disetujui.',
  },
};
