/**
 * The Portuguese title of the screen with the likes sent.
 */
export default {
  ScreenHeaderName: 'Curtidas dadas',
};
