/**
 * Japanese labels for the main navigation, split into tab names and header actions under the
 * shared keys.
 */
export default {
  tab: {
    Home: 'ホーム',
    Post: '募集',
    Like: 'いいね！',
    Talk: 'トーク',
    ReferFriend: '友達紹介',
    MyPage: 'マイページ',
    List: 'リスト',
  },
  header: {
    Boost: 'ブースト',
    LiveRanking: 'ライブランキング',
    Notification: 'お知らせ',
    Help: 'ヘルプ',
    Settings: '設定',
    Filter: '絞り込み',
    Skipped: 'スキップしたお相手',
  },
};
