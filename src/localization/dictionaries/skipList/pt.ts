/**
 * Portuguese header for the skipped likes; the key matches the other languages.
 */
export default {
  ScreenHeaderName: 'Curtidas puladas',
};
