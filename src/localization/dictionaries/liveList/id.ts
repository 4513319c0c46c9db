/**
 * Indonesian labels for the list of current lives, the coin balance and the ranking.
 */
export default {
  ScreenHeaderName: 'Live',
  RemainCoin: 'Koin kamu',
  ListHeader: 'Sedang live',
  ViewRankingButton: 'Peringkat live',
};
