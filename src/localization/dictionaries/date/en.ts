/**
 * Holds the English word for the previous day, capitalised to stand alone.
 */
export default {
  Yesterday: 'Yesterday',
};
