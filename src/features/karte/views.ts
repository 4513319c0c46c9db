/** The names under which the marketing service counts how often a screen is seen. */
export const KarteView = {
  appStart: 'app_start',
  registerationSexBirthday: 'registeration_sex_birthday',
  registerationPasswordTelephone: 'registeration_password_telephone',
  registerationConfirmTelephone: 'registeration_confirm_telephone',
  registerationProfPhoto: 'registeration_prof_photo',
  registerationHeightFigure: 'registeration_height_figure',
  registerationFavoriteAppearencePersonality: 'registeration_favorite_appearence_personality',
  registerationSelfAppearencePersonality: 'registeration_self_appearence_personality',
  registerationJobIncomeRequestUntilMeet: 'registeration_job_income_request_until_meet',
  registerationJobDreamRequestUntilMeet: 'registeration_job_dream_request_until_meet',
  registerationTweetIntroduction: 'registeration_tweet_introduction',
  friendInviteTerminal: 'friend_invite_terminal',
  friendInviteInput: 'friend_invite_input',
  userSearch: 'user_search',
  searchListByRecommend: 'search_list_by_recommend',
  searchListByRegistration: 'search_list_by_registration',
  searchListByLogin: 'search_list_by_login',
  settingList: 'setting_list',
} as const;
export type KarteView = (typeof KarteView)[keyof typeof KarteView];

/** Read by the service's staff, so in their language. */
export const KarteViewTitle: Record<KarteView, string> = {
  app_start: 'アプリ開始画面',
  registeration_sex_birthday: '初回登録フロー：性別と生年月日入力',
  registeration_password_telephone: '初回登録フロー：電話番号とパスワード入力',
  registeration_confirm_telephone: '初回登録フロー：認証コード入力',
  registeration_prof_photo: '初回登録フロー：プロフィール写真登録',
  registeration_height_figure: '初回登録フロー：身長と体型入力',
  registeration_favorite_appearence_personality: '初回登録フロー：好みの見た目と性格入力',
  registeration_self_appearence_personality: '初回登録フロー：自分の見た目と性格入力',
  registeration_job_income_request_until_meet: '初回登録フロー：職業と年収と出会うまでの希望入力',
  registeration_job_dream_request_until_meet: '初回登録フロー：職業と将来の夢と出会うまでの希望入力',
  registeration_tweet_introduction: '初回登録フロー：ひとことと自己紹介入力',
  friend_invite_terminal: '友達招待：招待の有無',
  friend_invite_input: '友達招待：招待コード入力',
  user_search: '会員画面：検索条件',
  search_list_by_recommend: '会員画面：一覧（おすすめ）',
  search_list_by_registration: '会員画面：一覧（新着順）',
  search_list_by_login: '会員画面：一覧（ログイン順）',
  setting_list: '設定：一覧',
};
