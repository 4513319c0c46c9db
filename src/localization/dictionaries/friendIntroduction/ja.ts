/**
 * Japanese text for introducing friends by code. The gift alert breaks its line after the two
 * conditions.
 */
export default {
  ForMaleIntroductions: '男性を紹介する',
  ForFemaleIntroductions: '女性を紹介する',
  LinkToQuestion: '友達紹介について詳しく見る',
  CopyInviteCode: 'タップで招待コードをコピー',
  CopiedInviteCode: 'コピーしました',
  Share: 'シェアする',
  ReceiveGift: 'ギフトを受け取る',
  receiveGiftAlert: {
    Title: 'まだ受け取れません',
    Message: '年齢確認とメイン写真の審査が完了すると、\nギフトを受け取れます。',
  },
};
