export default {
  ScreenHeaderName: 'Live now',
  RemainCoin: 'Your coins',
  ListHeader: 'Live now',
  ViewRankingButton: 'Live ranking',
};
