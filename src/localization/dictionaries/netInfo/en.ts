/**
 * English message for a lost connection, with advice to retry.
 */
export default {
  ErrorTitle: 'You’re offline',
  OfflineDescription: 'Please check your connection and try again.',
};
