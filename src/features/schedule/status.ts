/** How far two members are with their date, as the service tells it. */
export const ScheduleStatus = {
  Offer: 'offer',
  OfferConfirmed: 'offer_confirmed',
  /** One of them has asked to call it off. */
  CancelOffer: 'cancel_offer',
  CancelConfirmed: 'cancel_confirmed',
  OfferRejected: 'offer_rejected',
  /** Taken back by whoever had offered it. The spelling is the service's. */
  SelfCanceld: 'self_canceld',
} as const;
export type ScheduleStatus = (typeof ScheduleStatus)[keyof typeof ScheduleStatus];
