/**
 * Indonesian header for the visitors, with the same footprint image of speech.
 */
export default {
  ScreenHeaderName: 'Jejak',
};
