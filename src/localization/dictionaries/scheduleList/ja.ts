/**
 * Japanese labels for a list of dates; SendingOffer is worded as waiting for a reply rather than
 * as sent.
 */
export default {
  Title: '約束一覧',
  NotDetermined: '日時は未定',
  Feedback: '評価する',
  scheduleStatus: {
    SendingOffer: '返事待ち',
    ReceivingOffer: '日時を選ぶ',
    OfferConfirmed: '約束済み',
    SendingCancel: '申込中',
    ReceivingCancel: 'キャンセル希望',
  },
};
