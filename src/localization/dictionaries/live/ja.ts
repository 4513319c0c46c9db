/**
 * Japanese texts for live streaming, for the person casting as well as for the viewers.
 * WordsRemaining counts characters in this wording, whatever its key says: a count of 12 gives
 * 残り12文字. The unit follows each placeholder directly, as in {{count}}人 and {{coin}}コイン, so the
 * values have to come as bare numbers. The terminate alert asks before ending, and terminated
 * reports the end. Numbered reasons and prohibitions keep the same meaning per number as in the
 * other languages.
 */
export default {
  Ready: '配信をはじめる',
  alerts: {
    permissions: {
      Header: 'カメラとマイクをオンにしてください',
      Body: '視聴者に映像と声を届けるために必要です。',
      Later: 'あとで',
      Settings: '設定を開く',
    },
  },
  caution: {
    WebViewTitle: 'ライブ配信のルール',
    DetailText: '暴言、連絡先の交換、お金の話は禁止されています。思いやりのあるコメントを。',
    DetailButtonText: 'ルール',
  },
  Profile: 'プロフィール',
  WatcherCount: '{{count}}人が視聴中',
  InputGift: 'お願いごとと、ほしいギフトを決めましょう',
  LiveReady: '準備ができました。配信を始めましょう！',
  Start: '配信を始める',
  SwitchCamera: 'カメラを切り替える',
  BeautyFilter: '美肌フィルター',
  beg: {
    PlaceHolder: 'お願いごとを入力',
    UpdatedModalText: 'お願いごとが変わりました',
    SelectGiftCaption: 'ギフトを選ぶ',
    GiftCaptionForMale: '贈る',
    GiftCaptionForFemale: 'ほしいギフト',
    contentForm: {
      Title: 'お願いごと',
      WordsRemaining: '残り{{count}}文字',
      Placeholder: '例：一緒にコーヒーを飲みたいな',
      Cancel: 'キャンセル',
      Send: '決定',
    },
    sendGiftAlert: {
      Title: 'このギフトを贈りますか？',
      Caption: '{{coin}}コインを使います。',
      Send: '贈る',
    },
  },
  alerts: {
    terminate: {
      Title: '配信を終了しますか？',
      Confirm: '終了する',
    },
    terminated: {
      Title: '配信が終了しました',
      Confirm: 'OK',
    },
    commentPayment: {
      Header: 'コメントには有料プランが必要です',
      Body: '有料プランに登録すると、ライブ配信でコメントできます。',
    },
    lackCoin: {
      Title: 'コインが不足しています',
    },
    NoEngine: 'カメラまたはマイクに接続できませんでした。もう一度お試しください。',
  },
  blockModal: {
    Title: 'この視聴者をブロックしますか？',
    Caption: 'この配信から退出し、再入室できなくなります。',
    Caption2: '理由をお選びください。',
    Reason1: '誹謗中傷',
    Reason2: 'わいせつなコメント',
    Reason3: 'その他の不快なコメント',
    Button: 'この配信からブロック',
  },
  prohibitedModal: {
    Title: '配信中の禁止事項',
    DetailText: 'みなさまに安心してご利用いただくため、次の行為は禁止されています。',
    DetailButtonText: 'ルールの詳細',
    ConfirmedButtonText: '同意して配信を始める',
    prohibited: {
      Prohibited1: '裸や下着姿、性的な内容の配信',
      Prohibited2: '誹謗中傷や脅し、からかい',
      Prohibited3: 'ご自身や他の方の連絡先の公開',
      Prohibited4: '金銭の要求や勧誘',
      Prohibited5: '過度の飲酒、喫煙、薬物の使用',
      Prohibited6: '運転中や危険な場所での配信',
      Prohibited7: '許可を得ていない方の映り込み',
    },
  },
};
