/**
 * English texts for a chat row; button labels sit under Title.
 */
export default {
  sendMessageButton: { Title: 'Say hello!' },
  hideButton: { Title: 'Hide' },
  fixTopButton: { Title: 'Pin to top' },
  releaseFixButton: { Title: 'Unpin' },
  Pinned: 'pinned',
  SeeMore: 'Read more',
};
