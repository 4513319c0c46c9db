/**
 * English texts for writing to several suggested people at no cost.
 */
export default {
  Title: 'They would love to hear from you',
  Button: 'Write to all for free',
};
