export default {
  ScreenHeaderName: 'Ao vivo',
  RemainCoin: 'Suas moedas',
  ListHeader: 'Ao vivo agora',
  ViewRankingButton: 'Ver o ranking',
};
