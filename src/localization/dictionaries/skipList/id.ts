/**
 * Indonesian header for the skipped likes; the key matches the other languages.
 */
export default {
  ScreenHeaderName: 'Like yang dilewati',
};
