/**
 * Holds the Indonesian word for the previous day, written as a label.
 */
export default {
  Yesterday: 'Kemarin',
};
