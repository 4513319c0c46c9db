/**
 * English header for the list of visitors, who are called footprints.
 */
export default {
  ScreenHeaderName: 'Footprints',
};
