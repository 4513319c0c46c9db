/**
 * Japanese labels for the list of current lives, the coin balance and the ranking.
 */
export default {
  ScreenHeaderName: 'ライブ配信',
  RemainCoin: '残りコイン',
  ListHeader: '配信中',
  ViewRankingButton: 'ランキングを見る',
};
