/**
 * English labels for the list of current lives, with coin balance and ranking button.
 */
export default {
  ScreenHeaderName: 'Live',
  RemainCoin: 'Your coins',
  ListHeader: 'Live now',
  ViewRankingButton: 'Live ranking',
};
