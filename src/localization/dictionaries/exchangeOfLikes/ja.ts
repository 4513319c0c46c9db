/**
 * Japanese text for turning points into likes. With num 3, AlertText names 3 points and 3 likes,
 * matching the one-to-one rate in BodyMessage.
 */
export default {
  ScreenHeaderName: 'いいね！交換',
  BodyTitle: 'ポイントをいいね！に交換',
  BodyMessage: '1ポイントで、1回いいね！が送れます。',
  Points: '残りポイント',
  Likes: '残りいいね！',
  PointsLog: 'ポイント履歴',
  LikeCount: 'いいね！{{likeCount}}回',
  Exchangewith: '{{pointNum}}ptで交換',
  AlertText: '{{num}}ポイントを、いいね！{{num}}回と交換しますか？',
  successAlert: {
    Title: 'いいね！と交換しました',
    Body: '残りいいね！：{{before}} → {{after}}',
  },
  Footer: '交換したいいね！は、ポイントに戻せません。',
  TermOfUse: '利用規約',
  PrivacyPolicy: 'プライバシーポリシー',
};
