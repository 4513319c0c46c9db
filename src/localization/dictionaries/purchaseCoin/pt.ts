/**
 * Portuguese label for buying coins, worded as an action.
 */
export default {
  ButtonTitle: 'Comprar moedas',
};
