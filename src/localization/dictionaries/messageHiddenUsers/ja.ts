/**
 * Japanese texts for hidden chats; the alert speaks of the partner, not the chat.
 */
export default {
  HeaderTitle: 'メッセージ非表示リスト',
  unhideButton: '再表示する',
  chatLinkText: 'トークを開く',
  unhideAlert: {
    Title: 'このお相手をトーク一覧に再表示しますか？',
    Cancel: 'キャンセル',
    Confirm: '再表示する',
  },
};
