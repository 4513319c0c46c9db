/**
 * Indonesian label for buying coins, the currency that calls use.
 */
export default {
  ButtonTitle: 'Beli koin',
};
