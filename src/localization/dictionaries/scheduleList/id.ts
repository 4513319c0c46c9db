/**
 * Indonesian labels for a list of dates; Sending statuses describe the user's own step, Receiving
 * ones the match's.
 */
export default {
  Title: 'Kencan',
  NotDetermined: 'Waktu belum pasti',
  Feedback: 'Beri nilai',
  scheduleStatus: {
    SendingOffer: 'Terkirim',
    ReceivingOffer: 'Pilih waktu',
    OfferConfirmed: 'Pasti',
    SendingCancel: 'Minta batal',
    ReceivingCancel: 'Ingin batal',
  },
};
