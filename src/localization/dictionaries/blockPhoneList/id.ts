/**
 * Indonesian texts for the blocked phone numbers and their unblocking.
 */
export default {
  ScreenHeaderName: 'Nomor yang diblokir',
  Unblock: 'Buka blokir',
  Unblocked: 'Blokir dibuka',
};
