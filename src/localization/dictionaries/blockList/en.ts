/**
 * English texts for the blocked members and for confirming an unblock.
 */
export default {
  HeaderTitle: 'Block List',
  unblockButton: 'Unblock',
  unblockAlert: {
    Title: 'Unblock this member?',
    Cancel: 'Cancel',
    Confirm: 'Unblock',
  },
};
