/**
 * English label for the button that leads to buying coins.
 */
export default {
  ButtonTitle: 'Get coins',
};
