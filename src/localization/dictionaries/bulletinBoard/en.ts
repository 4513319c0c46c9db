/**
 * The English title of the screen for meeting up.
 */
export default {
  ScreenHeaderName: 'Meet Up',
};
