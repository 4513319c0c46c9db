/**
 * Japanese text for resetting a password by SMS, its heading split over two lines.
 */
export default {
  titles: {
    ResetYourLoginPassword: 'ログインパスワード\nを再設定する',
  },
  NoUserExists: 'ユーザーが存在しません',
  SendLink: 'リンクを送信',
  alert: {
    Title: 'SMSを送信しました',
    Body: 'SMSのリンクより、パスワードの再設定を行ってください。',
    SubmitButton: 'OK',
  },
};
