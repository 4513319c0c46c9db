/**
 * Japanese warning for an unknown outcome. The phrases under where are bare nouns, because Message
 * adds the particle after {{where}}.
 */
export default {
  Message: '正しく完了したか、まだ確認できていません。もう一度お試しになる前に、{{where}}をご確認ください。',
  where: {
    LiveList: 'ライブ配信の一覧',
    Comments: 'コメント',
    Cash: '残りキャッシュ',
    BankAccount: '振込先口座',
    Profile: 'プロフィール',
    Chat: 'チャット',
    Board: '「会いたい」の画面',
    Points: '残りポイント',
    PointsAndLikes: '残りポイントと残りいいね！',
    Tags: '登録中のタグ',
  },
};
