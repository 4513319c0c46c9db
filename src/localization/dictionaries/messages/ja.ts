export default {
  Search: 'メッセージを検索',
  SentPhoto: '写真を送信しました',
  NoResponse: '応答なし',
  SearchResultCount: '{{count}}件のメッセージ',
  tab: {
    Matching: 'マッチング',
    Interacting: 'やりとり中',
    Unread: '未読',
    NoReply: '未返信',
  },
  bulkSendMessage: {
    InBulk: '一斉送信',
    ScreenHeaderName: 'まとめてメッセージ',
    Caption: 'まだやりとりのないお相手に、\n同じメッセージをまとめて送れます',
    Placeholder: 'メッセージを入力',
    SendButtonTitle: '送信する',
    SendSucceeded: '送信しました',
  },
};
