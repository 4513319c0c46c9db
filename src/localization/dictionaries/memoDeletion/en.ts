/**
 * English texts that ask before a note is deleted, despite the key updateAlert.
 */
export default {
  updateAlert: {
    Title: 'Delete this note?',
    Body: 'You can’t get it back.',
    Cancel: 'Keep it',
    Confirm: 'Delete',
  },
};
