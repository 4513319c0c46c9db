/**
 * Labels the cash-out button in Portuguese with a single verb.
 */
export default {
  ButtonTitle: 'Resgatar',
};
