/**
 * English header for the screen of likes that were skipped.
 */
export default {
  ScreenHeaderName: 'Skipped likes',
};
