/**
 * English texts for liking all visitors of one's profile at once.
 */
export default {
  Title: 'They visited you',
  Button: 'Like them all',
};
