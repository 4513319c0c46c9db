/**
 * Labels the cash-out button in Indonesian with a single verb.
 */
export default {
  ButtonTitle: 'Cairkan',
};
