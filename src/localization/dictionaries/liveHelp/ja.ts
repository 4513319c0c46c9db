/**
 * Japanese header for the screen that explains live streaming.
 */
export default {
  ScreenHeaderName: 'ライブ配信とは',
};
