/**
 * The Japanese title of the screen with the likes sent.
 */
export default {
  ScreenHeaderName: 'あなたからのいいね！',
};
