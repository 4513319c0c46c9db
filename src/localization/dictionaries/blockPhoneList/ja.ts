/**
 * Japanese texts for the blocked phone numbers and their unblocking.
 */
export default {
  ScreenHeaderName: 'ブロック中の電話番号',
  Unblock: '解除',
  Unblocked: '解除しました',
};
