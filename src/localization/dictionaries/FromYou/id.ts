/**
 * The Indonesian title of the screen with the likes sent.
 */
export default {
  ScreenHeaderName: 'Like terkirim',
};
