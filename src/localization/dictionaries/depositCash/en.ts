/**
 * Labels in English the button for turning a balance into cash.
 */
export default {
  ButtonTitle: 'Cash out',
};
