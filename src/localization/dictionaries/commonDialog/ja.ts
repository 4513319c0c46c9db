/**
 * Words the paid-membership dialog in Japanese, naming the restriction before the remedy.
 */
export default {
  promotionPayingMember: {
    Title: '有料会員限定の機能です',
    Message: 'まずは有料会員になる必要があります。',
    Close: '閉じる',
    Detail: '詳しく見る',
  },
};
