export default {
  HeaderTitle: 'Blocked members',
  unblockButton: 'Unblock',
  unblockAlert: {
    Title: 'Unblock this member?',
    Cancel: 'Cancel',
    Confirm: 'Unblock',
  },
};
