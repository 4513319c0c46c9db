/**
 * English labels for a list of dates; Sending statuses describe the user's own step, Receiving
 * ones the match's.
 */
export default {
  Title: 'Dates',
  NotDetermined: 'No time yet',
  Feedback: 'Rate',
  scheduleStatus: {
    SendingOffer: 'Offer sent',
    ReceivingOffer: 'Choose a time',
    OfferConfirmed: 'Set',
    SendingCancel: 'Cancel asked',
    ReceivingCancel: 'Wants to cancel',
  },
};
