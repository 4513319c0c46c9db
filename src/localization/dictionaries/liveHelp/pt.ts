/**
 * Portuguese header for the screen that explains live streaming.
 */
export default {
  ScreenHeaderName: 'Sobre as lives',
};
