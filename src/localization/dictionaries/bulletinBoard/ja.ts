/**
 * The Japanese title of the screen for meeting up.
 */
export default {
  ScreenHeaderName: '会いたい',
};
