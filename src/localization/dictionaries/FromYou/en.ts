/**
 * The English title of the screen with the likes sent.
 */
export default {
  ScreenHeaderName: 'Likes sent',
};
