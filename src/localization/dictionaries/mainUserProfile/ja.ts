/**
 * Japanese texts for the user's own page: age-check status, remaining balances and membership
 * alerts. Each alert body contains a \n that breaks it after the first clause. The noChargingWoman
 * group has two tab-specific bodies in place of Body.
 */
export default {
  ScreenHeaderName: 'マイページ',
  Status: 'ステータス',
  AgeUnconfirmed: '年齢未確認',
  UnderReview: '審査中',
  AgeConfirmed: '年齢確認済み',
  RemainingLikes: '残りいいね',
  RemainingPoints: '残りポイント',
  RemainingCoins: '残りコイン',
  alerts: {
    noChargingWoman: {
      Header: 'quorel plus会員限定の機能です',
      LoginTabBody: 'quorel plus会員になると、\nログイン順のお相手のプロフィールを見ることができます。',
      GoldVipTabBody: 'quorel plus会員になると、\nゴールド・VIP会員のプロフィールを見ることができます。',
    },
    noChargingMember: {
      Header: 'ゴールド会員限定の機能です',
      Body: 'ゴールド会員になるためには、\n有料会員になる必要があります。',
    },
    paidMemberNewUsers: {
      Header: 'ゴールド会員限定の機能です',
      Body: '新着順のお相手を見るには、\nゴールド会員になる必要があります。',
    },
    paidMemberNewestLogin: {
      Header: 'ゴールド会員限定の機能です',
      Body: 'ログイン順のお相手を見るには、\nゴールド会員になる必要があります。',
    },
  },
};
