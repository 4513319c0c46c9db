/**
 * Japanese texts for the email setting; the title speaks of receiving notices.
 */
export default {
  HeaderTitle: 'メールアドレス設定',
  Save: '保存',
  Title: 'お知らせを受け取るメールアドレス',
  EmailPlaceholder: 'メールアドレスを入力',
};
