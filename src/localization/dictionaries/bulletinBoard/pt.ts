/**
 * The Portuguese title of the screen for meeting up.
 */
export default {
  ScreenHeaderName: 'Encontros',
};
