/**
 * Words the Japanese daily suggestions; count 3 gives "3人を選択中".
 */
export default {
  ScreenHeaderName: '今日のおすすめ',
  SelectedCount: '{{count}}人を選択中',
  LikeButton: 'まとめて無料でいいね！',
  Select: '{{name}}さんを選ぶ',
  Completion: 'いいね！を\n送りました',
};
