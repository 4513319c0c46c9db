/**
 * Holds the Portuguese word for the previous day, capitalised as a label.
 */
export default {
  Yesterday: 'Ontem',
};
