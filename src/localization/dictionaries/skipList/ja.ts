/**
 * Japanese header for the skipped list, worded as skipped people, not likes.
 */
export default {
  ScreenHeaderName: 'スキップしたお相手',
};
