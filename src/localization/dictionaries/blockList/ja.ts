/**
 * Japanese texts for the blocked members and for confirming an unblock.
 */
export default {
  HeaderTitle: 'ブロックリスト',
  unblockButton: '解除',
  unblockAlert: {
    Title: 'ブロックを解除しますか？',
    Cancel: 'キャンセル',
    Confirm: '解除する',
  },
};
