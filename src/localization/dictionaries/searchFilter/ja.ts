/**
 * Japanese texts for the search filters: labels by profile section, then alerts for restricted
 * criteria. Labels ending in 登録済み mean the member has registered that item, and RawMedia adds that
 * the member's identity is confirmed as well, so shortening it would drop a condition. The alerts
 * separate Gold-only searches from selfCertification, which depends on the user's own identity
 * check. Many strings here place \n by hand to control line breaks, so rewording one means
 * choosing the break again. The three-day limit is stated in RegisteredWithin3days and in the
 * matching alert Body, and the two must agree.
 */
export default {
  ScreenHeaderName: '検索条件',
  SearchWithFilteringButton: 'この条件で検索',
  ResetButton: 'リセット',
  OnlyGoldMember: 'ゴールド限定',
  photo: {
    GroupName: '写真',
    GroupNameWithMovie: '写真と動画',
    MainPhotoRegistered: 'メイン写真登録済み',
    SubPhotoRegistered: 'サブ写真登録済み',
    MovieRegistered: 'アピール動画登録済み',
    RawMedia: '無加工カメラ登録済み(本人確認済み)',
  },
  basicProfile: {
    GroupName: '基本プロフィール',
    Age: '年齢',
    LivesIn: '居住地',
    Height: '身長',
    BodyShape: '体型',
    AnnualIncome: '年収',
    Occupation: '職業',
    AcademicBackground: '学歴',
    Hometown: '出身地',
    Children: '子供の有無',
  },
  appearance: {
    GroupName: '容姿・外見',
    TypeOfAppearance: '見た目のタイプ',
  },
  personality: {
    GroupName: '性格・プライベート',
    Personality: '性格・タイプ',
    Alcohol: 'お酒',
    Cigarette: 'タバコ',
    Holiday: '休日',
  },
  requestsUntilYouMeet: {
    GroupName: '会いやすいエリアや時間',
    RequestsUntilYouMeet: '出会うまでの希望',
    DateArea: 'エリア',
    DateConvenientDay: '曜日',
    DateConvenientTime: '時間帯',
  },
  otherProfile: {
    GroupName: 'その他プロフィール',
    FavoriteHobbyRegistered: '好きなこと・趣味が登録済み',
    FutureDreamRegistered: '将来の夢が登録済み',
    FreeWriting: 'フリーワード',
    FreeWritingDisclaimer:
      '※スペースやカンマでの複数ワードの指定はできません。\n単一ワードで記入してください。',
  },
  status: {
    GroupName: '会員ステータス',
    ProofOfAnnualIncome: '所得証明済み',
    IdChecked: '本人確認済み',
    OnlineOrNot: '現在オンライン',
    RegisteredWithin3days: '登録日が3日以内',
    LastLogin: '最終ログイン',
    MeetUpDate: '募集日',
    MeetUplocation: '会いたいエリア',
  },
  other: {
    Select: '選択してください',
  },
  alerts: {
    freeMembers: {
      Header: 'ゴールド会員限定の機能です',
      Body: 'ゴールド会員になるためには、\n有料会員になる必要があります。',
    },
    paidMembersFreeWriting: {
      Header: 'フリーワードで\n探すことができます',
      Body: 'ゴールド会員になると\nフリーワード検索することができます。',
    },
    paidMembersRegistered3Days: {
      Header: '新規会員を\n探すことができます',
      Body: 'ゴールド会員になると\n登録3日以内で検索ができます。',
    },
    paidMembersLastLogin: {
      Header: 'いつログインしたか\n確認できます',
      Body: 'ゴールド会員になると\n最終ログイン日時で検索ができます。',
    },
    alertRetryFiltersFetchRequested: {
      Retry: 'リトライ',
    },
    selfCertification: {
      Header: '本人確認済み会員限定の機能です',
      Body: '本人確認が完了している会員のみ、\n本人確認完了済ユーザーを検索することできます。',
    },
    rawCamera: {
      Header: '無加工カメラで\n探すことができます',
      Body: 'ゴールド会員になると\n無加工カメラ登録済みで検索ができます。',
    },
  },
  Placeholder: '条件を指定して探す',
};
