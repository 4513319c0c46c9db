/**
 * Gives the Japanese wording for voice and video calls, from ringing to the summary afterwards.
 * Double-brace markers stay plain text until values replace them: name ハナ and callType 音声通話 turn
 * the incoming message into "ハナさんから音声通話です". The honorific さん is already in these strings, so a
 * name that carries its own would show it twice. Under callableUsersTitle, MaleTitle speaks of
 * women and FemaleTitle of men, so the key doesn't name the people listed. The two callConfirm
 * titles for male and female share one text here but remain separate keys.
 */
export default {
  VoiceCall: '音声通話',
  VideoCall: 'ビデオ通話',
  VoiceCalling: '音声通話を発信中',
  VideoCalling: 'ビデオ通話を発信中',
  Connecting: '接続しています',
  ToChat: 'トーク',
  EndOfCall: '通話を終了',
  Speaker: 'スピーカー',
  Ways: '電話',
  NotTaken: '受付なし',
  SwitchCamera: 'カメラ切替',
  chat: {
    MissedCall: '不在着信',
    NoResponse: '応答なし',
  },
  incomingCall: {
    IncamingCallMessage: '{{name}}さんから{{callType}}です',
    IncamingCallSupplement: '{{seconds}}秒ごとに{{coin}}コイン',
    AskingForPrice: '料金を確認しています',
    Reject: '拒否',
    Answer: '応答',
  },
  callConfirm: {
    VoiceTitle: '{{name}}さんに\n音声通話をかけますか？',
    VideoTitle: '{{name}}さんに\nビデオ通話をかけますか？',
    CallMaleTitle: '{{name}}さんと\n話してみませんか？',
    CallFemaleTitle: '{{name}}さんと\n話してみませんか？',
    SubTitle: '女性は無料で通話できます',
    YourPointsTitle: '残りコイン',
    MinuteWithValue: '{{minute}}分',
    CallAvailable: '話せます',
    PurchasePoints: 'コインを購入',
    Call: '電話をかける',
  },
  callNotAllowedAlert: {
    Title: '{{name}}さんは、この通話を受け付けていません',
    Message: 'ほかの方法で話しかけてみましょう。',
    CloseButton: '閉じる',
  },
  permissionsAlert: {
    Title: 'カメラとマイクが使えません',
    Message: 'お相手と通話するには、Quorelにカメラとマイクの使用を許可してください。',
    Later: 'あとで',
    Settings: '設定',
  },
  pointAlert: {
    Title: 'まもなくコインがなくなります',
    Message: 'コインが足りなくなると、通話は終了します。',
    Cancel: 'このまま話す',
    PurchasePoints: 'コインを購入',
  },
  payErrorAlert: {
    Message: 'コインを使えなかったため、通話を終了しました。',
  },
  connectionAlert: {
    Failed: '通話につながりませんでした。\n電波の状態と、カメラやマイクを使う他のアプリをご確認ください。',
    Lost: '接続が切れたため、通話を終了しました。',
  },
  ongoing: {
    Call: '通話中',
    Live: 'ライブ配信中',
    Return: 'タップするとQuorelに戻ります。',
  },
  endOfCallAlert: {
    calls: {
      Title: '通話が終了しました',
      Message: '{{name}}さんとの通話 {{callTime}}\n使ったコイン {{totalChargeCoin}}',
    },
    noCalls: {
      Title: '{{name}}さんとの通話は、つながりませんでした',
    },
  },
  callableUsersTitle: {
    MaleTitle: 'いま通話できる女性',
    FemaleTitle: 'いま通話できる男性',
    Help: '通話について',
  },
};
