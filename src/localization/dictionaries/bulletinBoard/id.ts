/**
 * The Indonesian title of the screen for meeting up.
 */
export default {
  ScreenHeaderName: 'Ketemuan',
};
