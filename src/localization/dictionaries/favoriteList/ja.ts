/**
 * Japanese header for the favorites screen, kept apart from the folder text.
 */
export default {
  ScreenHeaderName: 'お気に入り',
};
