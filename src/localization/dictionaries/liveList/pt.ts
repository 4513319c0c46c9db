/**
 * Portuguese labels for the list of current lives, the coin balance and the ranking.
 */
export default {
  ScreenHeaderName: 'Lives',
  RemainCoin: 'Suas moedas',
  ListHeader: 'Ao vivo agora',
  ViewRankingButton: 'Ver o ranking',
};
