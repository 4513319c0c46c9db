/**
 * Japanese texts for the member results, the Gold-only notice and load failures. The notice's
 * three messages each break after the first clause with \n. More reports that the rest failed to
 * load and invites a retry in one string.
 */
export default {
  ScreenHeaderName: 'quorel',
  SearchResultWomanRecommended: 'おすすめ',
  SearchResultWomanNewUsers: '新着順',
  SearchResultWomanNewestLogin: 'ログイン順',
  SearchResultManGoldVip: 'GOLD & VIP',
  badges: {
    goldMemberBadge: 'ゴールド限定',
  },
  alertGoldMemberOnly: {
    Title: 'ゴールド会員限定の機能です',
    Message: 'ゴールド会員になるためには、\n有料会員になる必要があります。',
    MessageForNewUsers: '新着順を見るには、\nゴールド会員になる必要があります。',
    MessageForNewestLogin: 'ログイン順を見るには、\nゴールド会員になる必要があります。',
    Close: '閉じる',
    ShowDetail: '詳細を見る',
  },
  DisplaySwitching: '表示切替',
  SearchByMovie: '動画でさがす',
  SearchByList: '一覧からさがす',
  failed: {
    Title: 'お相手を読み込めませんでした',
    Caption: 'しばらくしてから、\nもう一度お試しください。',
    Button: 'もう一度試す',
    More: '続きを読み込めませんでした。もう一度試す',
  },
};
