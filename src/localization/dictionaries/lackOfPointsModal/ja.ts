/**
 * Japanese texts for the low-points prompt and its card alert. HelpText holds the 30pt threshold
 * and the 30pt charge literally.
 */
export default {
  Title: 'ポイントが残りわずかです',
  PointPassMode: 'ポイントパスモード',
  Help: 'ポイントパスモードについて',
  HelpText: '残り30pt以下になると、登録済みのカードで30ptを自動でチャージします。',
  Point: 'pt',
  Detail: 'ほかの購入方法を見る',
  CreditCardRegistrationAlert: {
    title: 'クレジットカードの登録が必要です',
    message: 'ポイントパスモードを使うには、先にカードを登録してください。',
    cancel: 'キャンセル',
    next: '登録する',
  },
};
