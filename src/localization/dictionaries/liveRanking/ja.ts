/**
 * Japanese texts for the monthly live ranking, its notice alerts and the medal explanation. Rank
 * and RankUnit take the same value, so rank 4 reads 4 or 4位. The encouragement under rankingDetail
 * is split by gender because men climb by giving gifts and women by receiving them; places 1 to 3
 * have their own text, Rank4_10 serves 4 through 10, and RankOthers the rest. The on and off
 * alerts share one shape, Title and Message.
 */
export default {
  ScreenHeaderName: 'ライブランキング',
  FemaleUser: '女性',
  MaleUser: '男性',
  PopularityUserRankingTitle: '人気配信者ランキング',
  GiftRankingTitle: 'ギフトランキング',
  RankigUpdateLabel: '毎日更新',
  LastMonth: '先月',
  ThisMonth: '今月',
  Rank: '{{rank}}',
  RankUnit: '{{rank}}位',
  RankOthers: 'ランク外',
  Empty: 'まだランキングに入っている方はいません。',
  ProfileIsPrivate: '非公開のプロフィールです',
  RankingTitle: '今月のあなたの順位',
  Notify: 'ライブ配信の通知',
  livecastNotificationAlert: {
    Followed: '配信開始をお知らせします',
    Unfollowed: '配信通知を解除しました',
    Cancel: 'キャンセル',
    Follow: '受け取る',
    Unfollow: '解除する',
    on: {
      Title: '配信通知を受け取りますか？',
      Message: 'この方がライブ配信を始めると、お知らせが届きます。',
    },
    off: { Title: '配信通知を解除しますか？', Message: 'いつでももう一度受け取れます。' },
  },
  rankingDetail: {
    male: {
      Rank1: '配信者をいちばん笑顔にしたのは、あなたです。',
      Rank2: 'あと一歩で1位です。',
      Rank3: 'トップ3に入っています。',
      Rank4_10: 'トップ10入り。配信者に名前を覚えてもらえる順位です。',
      RankOthers: '配信でギフトを贈ると、順位が上がります。',
    },
    female: {
      Rank1: '今月いちばんの人気者です。',
      Rank2: 'あと一歩で1位です。',
      Rank3: 'トップ3に入っています。',
      Rank4_10: 'トップ10入り。この調子です！',
      RankOthers: '配信でギフトをもらうと、順位が上がります。',
    },
  },
  rankingModal: {
    Title: 'メダルについて',
    SubTitle: 'メダルの意味',
    MaleDetail:
      '名前の横のメダルは、今月のランキングに入っている会員の印です。ライブ配信でギフトを贈ると、あなたもメダルを獲得できます。',
    FemaleDetail:
      '名前の横のメダルは、今月のランキングに入っている視聴者の印です。ぜひ声をかけてみましょう。',
  },
};
