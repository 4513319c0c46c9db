/**
 * English header for the screen that explains live streaming.
 */
export default {
  ScreenHeaderName: 'About live streaming',
};
