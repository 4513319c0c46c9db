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
};
