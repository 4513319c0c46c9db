/**
 * Supplies the Japanese wording for a chat, its alerts and its send confirmation. The
 * messagePrefix strings end in 。 with no space after it, because Japanese sentences follow each
 * other directly; genreName 旅行 gives "「旅行」で見つけました。". The brackets 「」 and the honorific さん are part
 * of the strings, so values go in bare. The delete alert warns that the photo also goes from the
 * other person's screen, a promise that has to stay true to what deleting does. Send has one text
 * as the plain label and a longer one, 送信する, among the alert buttons.
 */
export default {
  TypeYourMessage: 'メッセージを入力',
  Copy: 'コピー',
  DeleteImage: '写真を削除',
  DeletedImageMessage: '{{name}}さんが写真を削除しました',
  OfficialUser: '公式アカウント',
  ReportViolation: '違反を報告する',
  Read: '既読',
  Sending: '送信中',
  Send: '送信',
  Attach: '添付する',
  Album: 'アルバム',
  Camera: 'カメラ',
  Template: 'テンプレート',
  Calendar: '日程調整',
  Gift: 'ギフト',
  Hidden: '有料会員だけが読めるメッセージ',
  SeeReadMark: '既読がわかるようになる',
  NewMessages: '新着メッセージ',
  scheduleBanner: {
    Title: 'デートの日程を決めませんか？',
    DetailButtonLabel: '日程調整',
  },
  alert: {
    buttonLabel: {
      Retry: '再試行',
      Close: '閉じる',
      Cancel: 'キャンセル',
      Send: '送信する',
    },
    networkError: {
      Title: 'メッセージを読み込めませんでした',
    },
    notSent: {
      Title: '送信できませんでした',
      DroppedPhoto: '前に選んだ写真は送信されていません。',
    },
    lackCoin: {
      Title: 'コインが足りません',
      Message: 'コインはすぐに追加できます。',
      SeeMore: 'コインを購入',
    },
    warningWords: {
      Title: 'このまま送信しますか？',
      Message: '相手を傷つけるかもしれない言葉が含まれています。',
    },
    remittanceWords: {
      Title: 'お金に関する内容ですか？',
      Message: 'ここで知り合った方との送金やお金の貸し借りは危険です。このまま送信しますか？',
    },
    isIncomingBlocked: {
      Title: 'このお相手にはメッセージを送れません',
    },
    isDeletedUser: {
      Title: 'このお相手は退会しました',
    },
    deleteImage: {
      Title: 'この写真を削除しますか？',
      Message: 'お相手の画面からも削除されます。',
      Cancel: 'キャンセル',
      Delete: '削除する',
    },
    recommendGold: {
      Title: 'ゴールド会員限定の機能です',
      Message: 'ゴールド会員になると、メッセージの既読がわかります。',
      SeeMore: '詳しく見る',
    },
  },
  empty: {
    WarningTitle: '安心してご利用いただくために',
    WarningBody:
      'お金のやりとりはしないでください。信頼できるまで、連絡先や住所は教えないようにしましょう。おかしいと感じたら、すぐに通報してください。',
    Match: '{{name}}さんとマッチしました',
    MatchDate: 'マッチしてから：{{time}}',
    MessagePromoteWord: 'メッセージを送ってみましょう',
  },
  messagePrefix: {
    Genre: '「{{genreName}}」で見つけました。',
    MeetUp: '募集を見てメッセージしました。',
  },
  sendMessageConfirmModal: {
    Title: 'メッセージを送信しますか？',
    Description: '{{point}}ポイント使用します',
    Later: 'あとで',
    Use: '送信する',
    DoNotDisplay: '次回から表示しない',
  },
};
