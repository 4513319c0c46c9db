/**
 * Japanese label for buying coins, worded as a noun phrase.
 */
export default {
  ButtonTitle: 'コイン購入',
};
