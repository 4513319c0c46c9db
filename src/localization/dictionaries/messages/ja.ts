/**
 * Japanese texts for the chat screen, the bulk message and the help on calls. In the help, Title1
 * and Title2 form one sentence cut in two, so reword them together. The male branch speaks of
 * women and the female branch of men.
 */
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
  callableUserHelp: {
    male: {
      Title1: '気になる女性と',
      Title2: '声で話してみよう',
      Description1: 'いま通話を受け付けている、マッチング中の女性です。',
      Description2:
        '写真を押すと、話せる時間を確かめてから電話をかけられます。コインを使うのは、つながってからです。',
    },
    female: {
      Title1: '気になる男性と',
      Title2: '声で話してみよう',
      Description1: 'いま通話を受け付けている、マッチング中の男性です。',
      Description2:
        '写真を押すと電話をかけられます。女性は無料で、電話番号が相手に知られることもありません。',
    },
  },
};
