/**
 * Japanese texts for received likes and messages, the match screen and the time-period headings.
 * The placeholder is followed directly by さん or ヶ月前, with no space between. A count of 3 thus
 * gives 3ヶ月前, and the nickname is passed without an honorific.
 */
export default {
  ScreenHeaderName: 'いいね！',
  buttons: {
    Next: '次へ',
    SendMessage: 'メッセージを送る',
    Match: 'マッチする',
  },
  match: {
    DMText: 'トークが解放されました',
    DMSubText: 'メッセージを送ることができます',
    MatchingText: 'マッチングしました',
    MatchingSubText: 'おめでとうございます！',
    DontShowThisScreenAgainText: '次回からこの画面を表示しない',
  },
  timePeriods: {
    lookAtMe: 'みてね！',
    thisWeek: '今週',
    thisMonth: '今月',
    past: 'それ以前',
    hourAgo: '1時間以内',
    monthsAgo: '{{count}}ヶ月前',
  },
  messageType: {
    like: '{{nickname}}さんからいいね！が届きました',
    likeResponse: 'いいね！した{{nickname}}さんとマッチングしました',
    lookAtMe: '{{nickname}}さんから「みてね！」でメッセージが届きました',
    wantedToMeet: '{{nickname}}さんから募集にメッセージが届きました',
    directMessage: '{{nickname}}さんからダイレクトメッセージが届きました',
  },
  messageHeader: {
    toYou: 'あなたへのメッセージ',
  },
  messageBody: {
    toYou: 'メッセージが届いています',
  },
  skip: 'スキップ',
};
