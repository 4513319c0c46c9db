/**
 * Japanese texts for offering times, choosing one and cancelling an agreed date. In post the
 * speaker is the one offering, in choose the one answering, and a refusal there still leaves room
 * to send other times. Cancelling needs both people's consent, so the detail texts and the Cancel
 * toast speak of applying, and AcceptCancel reports the cancellation itself. {{count}} directly
 * follows 候補 with no space, so 1 gives 候補1. Several toasts and NoTimeLeft contain \n to fix where
 * the line breaks.
 */
export default {
  title: {
    Post: 'デートの日程',
  },
  tabBar: {
    Future: 'これから',
    Past: '過去',
  },
  Passed: '過ぎました',
  gone: {
    Title: 'この日程は見つかりません',
  },
  post: {
    Title: 'いつ会えますか？',
    UpdateTitle: '候補日時を変更',
    SubTitle: 'ご都合のよい日時を送ると、お相手が1つ選びます。',
    ItemTitle: '候補{{count}}',
    Date: '日にち',
    Time: '時間',
    Clear: '候補{{count}}を消す',
    Fewer: '候補を減らす',
    More: '候補を増やす',
    Help: '日程の決め方',
    NoTimeLeft: '本日はもう選べません。\n別の日をお選びください。',
    Submit: 'この候補を送る',
    DeleteSubmit: '取り下げる',
    EditSubmit: '変更を送る',
    alert: {
      Header: '候補日時を取り下げますか？',
      Body: 'お相手は候補から選べなくなります。',
      Confirm: '取り下げる',
      Dismiss: '戻る',
    },
  },
  choose: {
    Title: 'ご都合のよい日時は？',
    ItemTitle: '候補{{count}}',
    DeclineSubmit: 'どれも合わない',
    AcceptSubmit: 'この日時で会う',
    alert: {
      Header: 'この候補をお断りしますか？',
      Body: '日時が合わないことをお相手に伝えます。あとから別の日時を送ることもできます。',
      Confirm: 'お断りする',
      Dismiss: '戻る',
    },
  },
  detail: {
    scheduled: {
      Title: 'デートの約束ができました！',
      Submit: 'キャンセルを申し込む',
    },
    requestCancel: {
      Title: 'キャンセルを申し込みました',
      Submit: '閉じる',
    },
    requestedCancel: {
      Title: 'お相手がキャンセルを希望しています',
      Submit: 'キャンセルに同意する',
    },
    invalid: {
      Title: 'このデートの予定は、もうありません',
      Submit: '閉じる',
    },
    cancelNote: {
      Title: 'キャンセルについて',
      Body: 'お二人の同意が必要です。お相手が同意するまで、約束はそのままです。',
    },
    alert: {
      Header: 'キャンセルを申し込みますか？',
      Body: 'お相手が同意すると、約束がキャンセルされます。',
      Confirm: '申し込む',
      Dismiss: '戻る',
    },
  },
  completionToast: {
    Offer: '候補日時を\n送りました',
    Accept: 'デートの約束が\nできました',
    Decline: 'お断りしました',
    Delete: '取り下げました',
    Edit: '変更を\n送りました',
    Cancel: 'キャンセルを\n申し込みました',
    AcceptCancel: 'キャンセル\nしました',
  },
};
