/**
 * Japanese texts for the login form. The \n in the title forces a two-line heading.
 */
export default {
  titles: {
    EnterYourInformation: 'ログイン情報を\n入力してください',
  },
  enterEmailOrPhone: '電話番号またはメールアドレスを入力',
  enterPassword: 'パスワードを入力(半角英数字8文字以上)',
  cta: 'ログイン',
  forgotPassword: 'パスワードをお忘れの場合はこちら',
  registerLabel: 'アカウントをお持ちでない場合',
  registerCtaLabel: '新規登録',
};
