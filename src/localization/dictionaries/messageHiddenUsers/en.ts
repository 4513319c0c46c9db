/**
 * English texts for the list of hidden chats and the question before restoring one.
 */
export default {
  HeaderTitle: 'Hidden message list',
  unhideButton: 'Show again',
  chatLinkText: 'Open the chat',
  unhideAlert: {
    Title: 'Show this chat in your list again?',
    Cancel: 'Cancel',
    Confirm: 'Show again',
  },
};
