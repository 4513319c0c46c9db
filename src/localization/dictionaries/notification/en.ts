/**
 * English texts for the list of notices, its categories and the unread mark.
 */
export default {
  ScreenHeaderName: 'Notices',
  allReadButton: 'Read all',
  Important: 'Important',
  System: 'System',
  Unread: 'unread',
};
