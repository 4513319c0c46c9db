/**
 * English texts for the blocked phone numbers and their unblocking.
 */
export default {
  ScreenHeaderName: 'Blocked phone numbers',
  Unblock: 'Unblock',
  Unblocked: 'Unblocked',
};
