/**
 * Japanese labels for the chat filters and the alerts about membership. Each alert message holds a
 * \n that breaks it into two lines, so keep the break when rewording. Free users read that Gold
 * requires a paid membership first.
 */
export default {
  MeetToday: '今日会える',
  Online: 'オンライン',
  Age: '年齢',
  LivesIn: '居住地',
  AnnualIncome: '年収',
  Height: '身長',
  BodyShape: '体型',
  Occupation: '職業',
  LastLogin: '最終ログイン',
  RequestsUntilYouMeet: '出会うまでの希望',
  DrinkingHabit: 'お酒',
  SmokingHabit: 'タバコ',
  Children: '子供の有無',
  modal: {
    Title: 'トークの絞り込み',
  },
  alert: {
    quorelPlusOnly: {
      Title: 'quorel plus会員限定の機能です',
      Message: 'quorel plus会員になると、\nお相手をさらに細かく絞り込めます。',
    },
    goldOnlyForFreeUser: {
      Title: 'ゴールド会員限定の機能です',
      Message: 'ゴールド会員になるためには、\n有料会員になる必要があります。',
    },
    goldOnlyForPaidUser: {
      Title: 'ゴールド会員限定の機能です',
      Message: 'ゴールド会員になると、\nお相手をさらに細かく絞り込めます。',
    },
    Close: '閉じる',
    SeeDetail: '詳しく見る',
  },
};
