export default {
  ScreenHeaderName: 'Sedang live',
  RemainCoin: 'Koin kamu',
  ListHeader: 'Sedang live',
  ViewRankingButton: 'Peringkat live',
};
