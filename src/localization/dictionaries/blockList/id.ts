/**
 * Indonesian texts for the blocked members and for confirming an unblock.
 */
export default {
  HeaderTitle: 'Anggota diblokir',
  unblockButton: 'Buka blokir',
  unblockAlert: {
    Title: 'Buka blokir anggota ini?',
    Cancel: 'Batal',
    Confirm: 'Buka blokir',
  },
};
