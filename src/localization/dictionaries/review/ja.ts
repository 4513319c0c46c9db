/**
 * Japanese texts for rating a date; {{name}} is directly followed by the honorific さん, so the
 * inserted name should not carry one itself.
 */
export default {
  FirstReviewTitle: '{{name}}さんとのデートは\nいかがでしたか？',
  SubTitle: 'タップするだけで答えられます',
  RequiredItem: '* 必須',
  Reset: 'リセット',
  Submit: '送信する',
  ConfirmTitle: '回答を送信しますか？',
  ConfirmMessage: 'みなさんのよりよいデートに役立てます。',
  Reviewed: 'ご回答ありがとう\nございます',
};
