/**
 * Japanese texts for the welcome screen and its carousel. In the two-part headings the first part
 * is an adverb and the second the verb it belongs to, so neither stands well alone. The \n marks
 * fall between phrases, which matters in a script without spaces. YouCanMeetIdealExample closes
 * with the entry that ends in "etc...", so a new example belongs before it.
 */
export default {
  StartQuorelLabel: 'かんたん3ステップではじめよう',
  StartQuorel: 'quorelをはじめる',
  RegistrationSection: '新規登録',
  LoginSection: 'ログイン',
  TermsOfUse: '利用規約',
  PrivacyPolicy: 'プライバシーポリシー',
  Login: 'アカウントをお持ちの方はこちら',
  Male: '男性',
  Female: '女性',
  carousel: {
    first: {
      UseQuorelAndGetExtraMeets: 'quorelで+αの出会いを。',
    },
    second: {
      SafeAndSecure: '安心・安全に',
      Meets: '出会える',
      '24HourMonitoring': '24時間監視',
      ReportedToThePolice: '警察に\n届け出済み',
      HighestLevelOfSecurity: '最高レベルの\nセキュリティ',
    },
    third: {
      Soon: 'スグに',
      YouCanMeet: '出会える',
      YouCanMeetSoonDescription: '登録して24時間以内で...\n97%の方がマッチング!!',
    },
    fourth: {
      Easily: 'ラクに',
      YouCanMeet: '出会える',
      YouCanMeetEasilyDescription: '場所と日時を指定して待つだけ\n平均3人からアプローチがきます',
    },
    fifth: {
      Ideal: 'ワガママに',
      YouCanMeet: '出会える',
      YouCanMeetIdealDescription: '豊富な絞り込み機能で\n自分の好みを見つけよう',
      YouCanMeetIdealExample: {
        HeightAndShape: '身長・体型',
        PopularMembers: '人気会員',
        NewUsers: 'はじめたばかりのユーザー',
        OnlineNow: '現在オンライン',
        PlacesYouWantToGoOnADate: 'デートで行きたい場所',
        DreamsForTheFuture: '将来の夢etc...',
      },
    },
  },
};
