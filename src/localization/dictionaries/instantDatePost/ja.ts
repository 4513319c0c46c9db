/**
 * Japanese labels for the immediate-date post form and its completion message.
 */
export default {
  ScreenHeaderName: '今すぐ会いたい',
  Area: '会いたい場所',
  Overview: 'どんなデート？',
  Budget: 'デート予算',
  HideMatch: 'マッチ中のお相手には表示しない',
  PostCompletedTitle: '募集が完了しました',
  PostCompletedDetail: '募集に対してメッセージが届くと、メッセージ一覧画面に表示されます',
};
